/** "YYYY-MM-DD", a local day. */
export type Day = string;
/** "YYYY-MM-DD HH:mm:ss" in UTC. */
export type UtcText = string;
export type AnyDate = string | { $date: string };

/** A time on the 12-hour clock. */
export interface ClockTime {
  hours?: number | string;
  minutes?: number | string;
  period?: 'AM' | 'PM';
}

export interface Duration {
  hours?: number;
  minutes?: number;
}
