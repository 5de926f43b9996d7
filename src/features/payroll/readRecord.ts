import { readList } from '@/services/requests';

/** A record that a service has sent. Fails on what is none, such as a gateway's web page: that isn't an empty one. */
export function readRecord<Fields extends object>(answer: unknown): Fields {
  const [record] = readList<Fields>([answer]);
  if (typeof record !== 'object') throw new Error('The answer is no record');
  return record;
}

const amount = /^-?\d{1,12}(\.\d+)?$/;

/** The same for a record of sums, which some services write as texts. */
export const readAmounts = <Fields extends object>(answer: unknown): Fields =>
  JSON.parse(JSON.stringify(readRecord(answer)), (_, value: unknown) =>
    typeof value === 'string' && amount.test(value) ? Number(value) : value,
  );
