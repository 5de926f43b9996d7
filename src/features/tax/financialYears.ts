import { getCurrentFinancialYear } from '@/store/financialYear';

export { getCurrentFinancialYear };

/** A year as it is chosen from a list; both texts are the same, such as "2024-2025". */
export type FinancialYear = ReturnType<typeof getCurrentFinancialYear>;

/** The years that begin in this calendar year and in the nine before it, newest first. */
export const getLast10FinancialYears = (today = new Date()): FinancialYear[] =>
  Array.from({ length: 10 }, (_, back) => getCurrentFinancialYear(new Date(today.getFullYear() - back, 3)));
