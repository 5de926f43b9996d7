const minute = 60_000;
const units = [
  [24 * 60 * minute, 'd'],
  [60 * minute, 'h'],
  [minute, 'm'],
] as const;

/** "3d", "2h", "5m" or "now"; a time in the future or an unreadable one is now. */
export function timeSince(time: string): string {
  const passed = Date.now() - new Date(time).getTime();
  const unit = units.find(([length]) => passed >= length);
  return unit ? `${Math.floor(passed / unit[0])}${unit[1]}` : 'now';
}
