import { dayjs, toDay } from '@/services/dates';
import { twoDigits } from '@/services/formatters';
import { shiftIdOf, type ClockTime, type RosterDay, type Shift, type Site } from '@/store/types';
import { getWarningMessage } from './dayOffMessages';
import { dayOfShift } from './judgeShift';
import type { OfferedShift, OfferedSite } from './types';

const clockText = ({ hours = 0, minutes = 0, period }: ClockTime = {}) =>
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

function readDay(roster: readonly RosterDay[], daysAhead: number) {
  const day = toDay(dayjs().add(daysAhead, 'day'));
  const days = roster.map((entry) => entry[day] ?? {}).filter((sites) => Object.values(sites).flat().length > 0);
  return {
    /** Where the person works that day: the service names one site a day. */
    siteId: Object.keys(days.at(-1) ?? {})[0],
    entries: days.flatMap((sites) => Object.values(sites).flat()),
  };
}

/** Offers the rostered shifts, and at sites that don't keep to the roster the others too. */
export function transformSitesWithRoster(sites: readonly Site[], roster: readonly RosterDay[]): OfferedSite[] {
  const [yesterday, today, tomorrow] = [-1, 0, 1].map((daysAhead) => readDay(roster, daysAhead));

  return sites.map((site) => {
    const isNamed = (shift: Shift) => {
      // The roster names a shift on the day it begins: after midnight last night's still counts.
      const itsDay = [yesterday, today, tomorrow][dayOfShift(shift, site.punchTimeTolerance) + 1];
      return [today, itsDay].some(
        ({ siteId, entries }) =>
          (!site.enforceRoster || siteId === site.siteId) && entries.some(({ shiftId }) => shiftId === shiftIdOf(shift)),
      );
    };
    const rostered = (site.shifts ?? []).filter(isNamed);
    if (!site.enforceRoster) {
      const displayShifts = offerAll(site).map((shift) =>
        isNamed(shift) ? { ...shift, isSelected: shiftIdOf(shift) === shiftIdOf(rostered[0]) } : shift,
      );
      return { ...site, displayShifts };
    }
    const isMissed = rostered.length === 0 && site.siteId === today.siteId;
    const dayOff = isMissed ? today.entries[0]?.type : undefined;
    return {
      ...site,
      displayShifts: getShifts(rostered, rostered[0]),
      // The site lacks the shift that the roster names: that isn't a day without one.
      ...(isMissed && today.entries.some(({ shiftId }) => shiftId) && { lacksRoster: true }),
      ...(dayOff && { weekOffHolidayMessage: getWarningMessage(dayOff) }),
    };
  });
}
