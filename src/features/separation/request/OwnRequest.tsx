import { PageBody } from '@/ui/kit/page/PageBody';
import { ResignationForm } from './ResignationForm';
import { separationRequestStyle } from './separationRequestStyle';
import type { RequestProps } from './types';

/** The own request. What is typed starts from the record, so the form waits for it. */
export const OwnRequest = ({ record, rules, loads }: RequestProps) => (
  <PageBody {...loads} contentStyle={separationRequestStyle.fields}>
    <ResignationForm key={record.uuid} record={record} rules={rules} />
  </PageBody>
);
