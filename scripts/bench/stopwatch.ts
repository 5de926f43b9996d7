import { median, missing, type Row } from './table';

/** How much slower the processor is made; 4 stands for a cheap phone. */
export const slowdowns = [1, 4] as const;
export type Slowdown = (typeof slowdowns)[number];

/** Collects the times of repeated runs, row by row. */
export class Stopwatch {
  private rows = new Map<string, { limit: string; times: Record<Slowdown, number[]> }>();

  /** No time: what was to be measured isn't there. */
  take(label: string, slowdown: Slowdown, time: number | undefined, limit = '') {
    const row = this.rows.get(label) ?? { limit, times: { 1: [], 4: [] } };
    this.rows.set(label, row);
    if (time !== undefined) row.times[slowdown].push(time);
  }

  private mediansOf = (label: string) =>
    slowdowns.map((slowdown) => median(this.rows.get(label)?.times[slowdown] ?? []));

  /** The medians beside those of another app. */
  rowsBeside = (other: Stopwatch): Row[] =>
    [...this.rows].map(([label, { limit }]) => {
      const [plain, slowed] = this.mediansOf(label);
      const [otherPlain, otherSlowed] = other.mediansOf(label);
      return [label, plain ?? missing, slowed ?? missing, otherPlain, otherSlowed, limit];
    });
}
