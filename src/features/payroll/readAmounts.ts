import { readRecord } from '@/services/requests';

const amount = /^-?\d{1,12}(\.\d+)?$/;

/** Reads a record of amounts, which some services write as texts. */
export const readAmounts = <Fields extends object>(answer: unknown): Fields =>
  JSON.parse(JSON.stringify(readRecord(answer)), (_, value: unknown) =>
    typeof value === 'string' && amount.test(value) ? Number(value) : value,
  );
