/*
 * Builds and changes the filter of the approvals, and turns it into what the service is asked.
 * Answers from the service become entries that can be ticked; each change returns a new filter and
 * leaves the old one as it was. Sites and roles are in force through their ticks, while the date
 * is in force through selectedDateFilter alone.
 */
import { toDay } from '@/services/dates';
import { getDayMonthString, readInstant } from '../holidayTexts';
import type { FilterList, HolidayFilterData, HolidayFilterEntry } from './types';

export interface FilterAnswers {
  sites?: { siteId: string; siteName: string }[];
  roles?: { defaultRole: string; defaultRoleName: string }[];
  dates?: { holidayDate: string | number; holidayName: string }[];
}

const entry = (id: string | number, name: string): HolidayFilterEntry => ({ id, name, isSelected: false });

/**
 * A list missing from the answers stays undefined, so that it can be told from one that is empty.
 */
export const tranformFilterData = ({ sites, roles, dates }: FilterAnswers): HolidayFilterData => ({
  sites: sites?.map(({ siteId, siteName }) => entry(siteId, siteName)),
  roles: roles?.map(({ defaultRole, defaultRoleName }) => entry(defaultRole, defaultRoleName)),
  dates: dates?.map(({ holidayDate, holidayName }) => entry(holidayDate, `${getDayMonthString(holidayDate)} - ${holidayName}`)),
});

const unselect = (entries?: HolidayFilterEntry[]) => entries?.map((each) => ({ ...each, isSelected: false }));

/**
 * selectedDateFilter isn't carried over, which is what clears the date.
 */
export const clearAllFilterData = ({ dates, sites, roles }: HolidayFilterData): HolidayFilterData => ({
  sites: unselect(sites),
  roles: unselect(roles),
  dates: unselect(dates),
});

/** Removes one part of the filter. */
export const removeFilterFromListing = (filter: HolidayFilterData, list: FilterList): HolidayFilterData =>
  list === 'dates' ? { ...filter, selectedDateFilter: undefined } : { ...filter, [list]: unselect(filter[list]) };

/** Ticks all entries of a name together, as two sites can have the same. */
export function pick(filter: HolidayFilterData, list: FilterList, picked: HolidayFilterEntry): HolidayFilterData {
  // With two sites named "North", ids 4 and 9, ticking either one selects both ids.
  const flip = (each: HolidayFilterEntry) => (each.name === picked.name ? { ...each, isSelected: !each.isSelected } : each);
  return { ...filter, [list]: filter[list]?.map(flip), ...(list === 'dates' && { selectedDateFilter: picked }) };
}

/**
 * An entry with an empty id can be ticked but is neither sent nor counted.
 */
export const selectedIds = (entries: HolidayFilterEntry[] = []) =>
  entries.filter(({ id, isSelected }) => isSelected && id !== '').map(({ id }) => id);

/** The body of a question to the service. Without a filter it asks for everything. */
export function toQuery({ selectedDateFilter, sites, roles }: HolidayFilterData = {}) {
  const date = readInstant(selectedDateFilter?.id);
  return { filterDate: date ? toDay(date) : '', siteIds: selectedIds(sites), roleIds: selectedIds(roles) };
}

/**
 * Works for text and lists alike, as both have a length: no date gives an empty string, no ticks
 * give an empty array.
 */
export const isInForce = (filter?: HolidayFilterData) => Object.values(toQuery(filter)).some(({ length }) => length > 0);

/** "26 Jan" of "26 Jan - Republic Day". */
export const getDateTextFilter = ({ name = '' }: Partial<HolidayFilterEntry> = {}) => name.split('-')[0].trim();

/**
 * An empty search text is contained in any name, so it keeps each entry that has one.
 */
export const filterRolesSiteText = (entries: HolidayFilterEntry[], text: string) =>
  entries.filter(({ name }) => name?.toLowerCase().includes(text.toLowerCase()));
