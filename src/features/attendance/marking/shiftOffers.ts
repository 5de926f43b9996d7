import { today } from '@/services/dates';
import { shiftIdOf, type ClockTime, type RosterDay, type Shift, type Site } from '@/store/types';
import { getWarningMessage } from './daysOff';
import type { OfferedShift, OfferedSite } from './types';

const twoDigits = (value: number | string = 0) => String(value).padStart(2, '0');
const clockText = ({ hours, minutes, period }: ClockTime = {}) =>
  `${twoDigits(hours)}:${twoDigits(minutes)} ${period ?? ''}`;
const titleOf = ({ startTime, endTime }: Shift) => `${clockText(startTime)} - ${clockText(endTime)}`;

export const assignSuggestedShifts = (shiftId: string | undefined, suggested: readonly Shift[]): boolean =>
  suggested.some((shift) => shiftIdOf(shift) === shiftId);

/** The shifts with their titles, the preselected one chosen and the suggested ones marked. */
export const getShifts = (shifts: readonly Shift[], preselected?: Shift, suggested: readonly Shift[] = []): OfferedShift[] =>
  shifts.map((shift) => ({
    ...shift,
    isSelected: preselected !== undefined && shiftIdOf(shift) === shiftIdOf(preselected),
    title: titleOf(shift),
    ...(suggested.length > 0 && { isSuggested: assignSuggestedShifts(shiftIdOf(shift), suggested) }),
  }));

const offerAll = ({ shifts, suggestedShift = [] }: Site) => getShifts(shifts ?? [], suggestedShift[0], suggestedShift);

/** A site that keeps to the roster offers nothing without one. */
export const tranformSiteWithoutRoster = (sites: readonly Site[]): OfferedSite[] =>
  sites.map((site) => ({ ...site, displayShifts: site.enforceRoster ? [] : offerAll(site) }));

function readToday(roster: readonly RosterDay[]) {
  const day = today();
  const days = roster.map((entry) => entry[day] ?? {}).filter((sites) => Object.values(sites).flat().length > 0);
  return {
    /** Where the person works today: the service names one site a day. */
    siteId: Object.keys(days.at(-1) ?? {})[0],
    entries: days.flatMap((sites) => Object.values(sites).flat()),
  };
}

/** Offers today's rostered shifts, and at sites that don't keep to the roster the others too. */
export function transformSitesWithRoster(sites: readonly Site[], roster: readonly RosterDay[]): OfferedSite[] {
  const { siteId, entries } = readToday(roster);
  const rosteredIds = new Set(entries.flatMap(({ shiftId }) => shiftId ?? []));
  const isRostered = (shift: Shift) => rosteredIds.has(shiftIdOf(shift) ?? '');

  return sites.map((site) => {
    const first = site.shifts?.find(isRostered);
    if (!site.enforceRoster) {
      const displayShifts = offerAll(site).map((shift) =>
        isRostered(shift) ? { ...shift, isSelected: shiftIdOf(shift) === shiftIdOf(first) } : shift,
      );
      return { ...site, displayShifts };
    }
    const isHere = site.siteId === siteId;
    const displayShifts = isHere ? getShifts((site.shifts ?? []).filter(isRostered), first) : [];
    const dayOff = isHere && displayShifts.length === 0 ? entries[0]?.type : undefined;
    return { ...site, displayShifts, ...(dayOff && { weekOffHolidayMessage: getWarningMessage(dayOff) }) };
  });
}
