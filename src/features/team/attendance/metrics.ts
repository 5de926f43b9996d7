import type { TranslationKey } from '@/languages';
import type { Metrics } from '@/store/types';

type KeyIn<Group extends string> = TranslationKey extends infer Key
  ? Key extends `fendra_app.team_page.${Group}.${infer Last}`
    ? Last
    : never
  : never;

/** `type` is the field with the number. `status` is the service's word for the people behind it. */
const metric = (type: string, tile: KeyIn<'site_shift_listing'>, tab: KeyIn<'team_attendance'>, status = type) => ({
  type,
  status,
  tile: `fendra_app.team_page.site_shift_listing.${tile}` as const,
  tab: `fendra_app.team_page.team_attendance.${tab}` as const,
});

export type Metric = ReturnType<typeof metric>;

/** In the order of the tabs. "MISSED_PUNCH" is who is at work today, and on other days who forgot to log out. */
const todayStatus = [
  metric('MISSED_PUNCH', 'active_workers', 'active_workers', 'ACTIVE_WORKER'),
  metric('noShow', 'no_Show', 'no_show', 'NO_SHOW'),
  metric('loggedOut', 'logged_out', 'logged_out', 'LOGGED_OUT'),
  metric('halfDay', 'half_day', 'half_day', 'HALFDAY'),
  metric('OVER_TIME', 'overtime', 'overtime'),
];

const pastDayStatus = [
  metric('PRESENT', 'total_present', 'present'),
  metric('ABSENT', 'absent', 'absent'),
  metric('HALFDAY', 'half_day', 'half_day'),
  metric('MISSED_PUNCH', 'miss_logout', 'miss_logout'),
  metric('OVER_TIME', 'overtime', 'overtime'),
];

export const metricsFor = (isToday: boolean) => (isToday ? todayStatus : pastDayStatus);

/** The figures of the left and the right column. The last of each shows only when more are wanted. */
export function tilesFor(isToday: boolean): { left: Metric[]; right: Metric[] } {
  const [first, second, third, fourth, overtime] = metricsFor(isToday);
  const [halfDay, other] = isToday ? [fourth, third] : [third, fourth];
  return { left: [first, halfDay], right: [second, other, overtime] };
}

export const countOf = (metrics: Metrics | undefined, { type }: Metric) => metrics?.[type] ?? 0;
