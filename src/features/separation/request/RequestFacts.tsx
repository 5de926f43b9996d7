/*
 * Lists the facts that head both the own request and the manager's view. Names and dates have a
 * field in each case, while EP Number and PRM ID appear only if the record holds them.
 */
import { Field } from '@/ui/kit/fields/Field';
import { dateText, nameOf, type ResignForm } from '../rules';
import type { Leaver } from '../types';

interface RequestFactsProps extends Pick<ResignForm, 'requestDate' | 'lastDatePolicy'> {
  record: Leaver;
}

/** Who resigns, and when that is possible. */
export const RequestFacts = ({ record, requestDate, lastDatePolicy }: RequestFactsProps) => (
  <>
    <Field label="Associate name" value={nameOf(record)} />
    {!!record.employeeId && <Field label="EP Number" value={record.employeeId} />}
    {!!record.prmId && <Field label="PRM ID" value={record.prmId} />}
    <Field label="Resignation Date" value={dateText(requestDate)} />
    <Field label="LWD (as per notice period)" value={dateText(lastDatePolicy)} />
  </>
);
