/*
 * Decides the text and look of the band above an assignment's site. A named shift goes before
 * overtime, and overtime before a day off. Days off are put into words first and then translated.
 */
import { renderTranslationTypeLeave } from '@/features/leaves';
import type { Translate } from '@/languages';
import type { DayStatus, RosterAssignment, RosterSite } from '@/store/types';
import { colors } from '@/ui/theme';

type Shifts = NonNullable<RosterSite['shiftData']>;

interface Band {
  text: string;
  isOvertime?: boolean;
}

/**
 * Replaces the first underscore only, which is enough for names such as `WEEKLY_OFF`, read as
 * "weekly off".
 */
const toWords = (name: string) => name.replace('_', ' ').toLowerCase();

function dayOffName(type: DayStatus, { leaveName, compOffName }: RosterAssignment, translate: Translate): string {
  // For leave, an empty `leaveName` counts as missing, so the compensatory name comes next and the
  // general word last.
  if (type !== 'LEAVE') return toWords(type);
  return leaveName || (compOffName ? toWords(compOffName) : translate('fendra_app.tavrel_and_shifts.leave'));
}

/** What stands above an assignment's site; nothing where only the site is known. */
export function bandOf(assignment: RosterAssignment, shifts: Shifts, translate: Translate): Band | undefined {
  const { siteId, shiftId, overTime, type } = assignment;
  // A shift id that isn't in the list still gives a band, "NA", and doesn't fall through to
  // overtime.
  if (siteId && shiftId) return { text: shifts.find(({ _id }) => _id === shiftId)?.shiftName || 'NA' };
  if (overTime) return { text: `OT - ${overTime.hours || 0}h : ${overTime.minutes || 0}min`, isOvertime: true };
  if (type && ['WEEKLY_OFF', 'REST_DAY', 'LEAVE'].includes(type))
    return { text: renderTranslationTypeLeave(dayOffName(type, assignment, translate), translate) };
  return undefined;
}

const bandColors = [colors.yellowTen, colors.greenTen, colors.fadeGreen];
export const getRandomColor = () => bandColors[Math.floor(Math.random() * bandColors.length)];
