import { PageBody } from '@/ui/kit/page/PageBody';
import { ResignationForm } from './ResignationForm';
import { separationRequestStyle } from './separationRequestStyle';
import type { RequestProps } from './types';

/** The own request. The form shows only once the record has loaded, from which its fields start. */
export const OwnRequest = ({ record, rules, loads }: RequestProps) => (
  <PageBody {...loads} contentStyle={separationRequestStyle.fields}>
    <ResignationForm key={record.uuid} record={record} rules={rules} />
  </PageBody>
);
