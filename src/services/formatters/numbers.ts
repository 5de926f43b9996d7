const indianUnits = [
  ['Crore', 10_000_000],
  ['Lakh', 100_000],
  ['Thousand', 1_000],
] as const;

function inUnits(amount: number): string {
  const parts: string[] = [];
  let rest = amount;
  for (const [name, size] of indianUnits) {
    const count = Math.floor(rest / size);
    if (count > 0) parts.push(inUnits(count), name);
    rest %= size;
  }
  return [...parts, rest || ''].join(' ').trim();
}

/** Such as "2 Lakh 50 Thousand". What is left below a thousand isn't written. */
export function convertNumberToEnglish(amount?: number | null): string {
  if (typeof amount !== 'number' || !Number.isFinite(amount)) return '';
  if (amount === 0) return 'zero';
  if (amount < 0) return `negative ${convertNumberToEnglish(-amount)}`;
  return inUnits(amount - (amount % 1_000));
}

/** Made when the first amount is written: it takes long, and most screens that come with this file write none. */
let indianDigits: Intl.NumberFormat | undefined;

/** Rounds the decimal digits: as a binary number 1.005 is a little less, and would be rounded down. */
function roundToCents(amount: number) {
  const [digits, exponent = 0] = String(amount).split('e');
  return Math.round(Number(`${digits}e${Number(exponent) + 2}`)) / 100;
}

/** Such as "12,34,567.89"; nothing for a missing amount. */
export function currencyFormat(amount?: number | null): string | undefined {
  if (typeof amount !== 'number' || !Number.isFinite(amount)) return undefined;
  indianDigits ??= new Intl.NumberFormat('en-IN', { maximumFractionDigits: 2 });
  return indianDigits.format(roundToCents(amount) + 0);
}

/** A whole number stays as it is; any other gets two decimals. */
export const formatNumber = <Missing extends null | undefined>(count: number | Missing) =>
  typeof count !== 'number' || Number.isInteger(count) ? count : count.toFixed(2);
