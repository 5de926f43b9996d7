/** Stands in the cell of what should have been measured. */
export const missing = 'not there';

/** A cell without a number tells why, or stays empty. */
type Cell = number | string | undefined;
export type Row = [label: string, ...cells: Cell[]];

const write = (cell: Cell) => {
  if (typeof cell !== 'number') return cell ?? '';
  return cell.toFixed(cell < 10 ? 1 : 0);
};

export function printTable(head: Row, rows: readonly Row[]): void {
  const texts = [head, ...rows].map((row) => head.map((_, column) => write(row[column])));
  const widths = head.map((_, column) => Math.max(...texts.map((row) => row[column]!.length)));
  const align = (text: string, column: number) =>
    column === 0 ? text.padEnd(widths[column]!) : text.padStart(widths[column]!);
  console.log(`\n${texts.map((row) => row.map(align).join('   ').trimEnd()).join('\n')}`);
}

export function median(values: readonly number[]): number | undefined {
  return [...values].sort((one, other) => one - other)[Math.floor(values.length / 2)];
}
