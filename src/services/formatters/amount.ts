import type { Amount } from '@/store/types';
import { plainDigits } from './plainDigits';

/** Commas only stand between groups of digits: "1500,50" isn't a hundred and fifty thousand. */
export const amountPattern = /^-?(\d+|\d{1,3}(,\d{2,3})*,\d{3})?(\.\d*)?$/;

/** The number that an amount stands for, 0 for an empty one. Nothing when it's no number. */
export function readAmount(amount: Amount): number | undefined {
  const text = plainDigits(String(amount)).trim();
  if (!amountPattern.test(text)) return undefined;
  const value = Number(text.replaceAll(',', ''));
  return Number.isFinite(value) ? value : undefined;
}
