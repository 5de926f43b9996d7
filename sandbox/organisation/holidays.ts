/*
 * Holds the yearly holiday calendar and the applications for optional holidays. A holiday is
 * stored as month and day and gets its year from whatever day it is set against. What an
 * application counts for hangs on its status: pending and approved ones use up the allowance, but
 * only an approved one makes a day off.
 */
import { addDays, hours, timeOn, type Day } from './days';
import type { Employee } from './types';

interface Holiday {
  id: string;
  name: string;
  kind: 'OPTIONAL' | 'REGIONAL' | 'PUBLIC';
  /** "MM-DD" */
  date: string;
}

export const holidays: Holiday[] = [
  { id: 'hol-spring', name: 'Spring Festival', kind: 'OPTIONAL', date: '03-21' },
  { id: 'hol-harvest', name: 'Harvest Festival', kind: 'OPTIONAL', date: '10-20' },
  { id: 'hol-winter', name: 'Winter Festival', kind: 'OPTIONAL', date: '12-24' },
  { id: 'hol-city', name: 'City Day', kind: 'REGIONAL', date: '06-15' },
  { id: 'hol-new-year', name: 'New Year', kind: 'PUBLIC', date: '01-01' },
  { id: 'hol-labour', name: 'Labour Day', kind: 'PUBLIC', date: '05-01' },
];

/** How many optional ones a person may take in the year. */
export const optionalDays = 2;

/** An application for an optional holiday. */
export interface HolidayRequest {
  uuid: string;
  empId: string;
  holidayId: string;
  /**
   * Written out in full, because the holiday itself has no year.
   */
  date: Day;
  status: 'PENDING' | 'APPROVED' | 'REJECTED';
  siteId: string;
  reason?: string;
  rejectComment?: string;
  createdOn: number;
  decidedOn?: number;
}

/**
 * Undefined for an unknown id. The seeds below skip that check, so their ids have to be in the
 * list above.
 */
export const holidayOf = (holidayId: string) => holidays.find(({ id }) => id === holidayId);
/** The holiday in the year of any day. */
export const holidayDay = ({ date }: Holiday, day: Day): Day => `${day.slice(0, 4)}-${date}`;

/**
 * Regional and optional holidays don't count here. The year is cut off, so 2027-05-01 is compared
 * as "05-01".
 */
export const isPublicHoliday = (day: Day) =>
  holidays.some(({ kind, date }) => kind === 'PUBLIC' && date === day.slice(5));

/**
 * A person stands without the prefix: "asha" becomes `emp-asha` and `hreq-asha-1`. A second row
 * for the same person would repeat that id.
 */
const seeds: [person: string, holidayId: string, status: HolidayRequest['status'], rejectComment?: string][] = [
  ['asha', 'hol-winter', 'PENDING'],
  ['imran', 'hol-harvest', 'APPROVED'],
  ['m3', 'hol-spring', 'REJECTED', 'Too few people on that day'],
];

/**
 * Applications were made four days before today and decided a day later. The holiday falls in the
 * current year, so its date may already have passed.
 */
export const seedHolidayRequests = (today: Day, siteOf: (empId: string) => string): HolidayRequest[] =>
  seeds.map(([person, holidayId, status, rejectComment]) => ({
    uuid: `hreq-${person}-1`,
    empId: `emp-${person}`,
    holidayId,
    date: holidayDay(holidayOf(holidayId)!, today),
    status,
    siteId: siteOf(`emp-${person}`),
    rejectComment,
    createdOn: timeOn(addDays(today, -4), 11),
    decidedOn: status === 'PENDING' ? undefined : timeOn(addDays(today, -3), 11),
  }));

/** A refused application gives its day back. */
export const holidaysLeft = (requests: HolidayRequest[], empId: string) =>
  optionalDays - requests.filter((request) => request.empId === empId && request.status !== 'REJECTED').length;

/** After a month an application can no longer be approved. */
export const isLocked = ({ status, createdOn }: HolidayRequest, now: number) => status === 'PENDING' && now - createdOn > hours(30 * 24);

/** One waiting request for each of these people, two from every site. */
export const moreHolidayRequests = (people: Employee[], today: Day): HolidayRequest[] =>
  people.map(({ uuid }, index) => ({
    uuid: `hreq-${uuid.slice(4)}-1`,
    empId: uuid,
    holidayId: 'hol-winter',
    date: holidayDay(holidayOf('hol-winter')!, today),
    status: 'PENDING',
    siteId: `site-${1 + Math.floor(index / 2)}`,
    reason: 'Family visit',
    createdOn: timeOn(addDays(today, -1), 10) - index,
  }));

/**
 * A pending application doesn't free the day yet.
 */
export const hasHoliday = (requests: HolidayRequest[], empId: string, day: Day) =>
  requests.some((request) => request.empId === empId && request.status === 'APPROVED' && request.date === day);
