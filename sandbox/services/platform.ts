/*
 * Serves the platform address as two services that differ in how a caller proves who it is:
 * ordinary calls, and pictures. The holiday call joins the fixed list of holidays with one
 * employee's requests, read from the organisation when asked, so a changed request shows in the
 * next answer.
 */
import type { AppliedHoliday, HolidayConfig } from '../../src/store/types';
import { pathOf, type Answer, type Service } from '../http/router';
import { employeeOf, type Organisation } from '../organisation';
import { dateRecord, dayOf, weekday } from '../organisation/days';
import { holidays, holidaysLeft, optionalDays, type HolidayRequest } from '../organisation/holidays';
import { facePicture } from './attendance/faces';
import { signedFileAddress } from './signedFiles';

const applicationStatus = { PENDING: 'APPLIED', APPROVED: 'AVAILED', REJECTED: 'REJECTED' } as const;

/**
 * createdOn is already a number of milliseconds, while date is text and has to be parsed before
 * dateRecord can take it.
 */
const applied = ({ status, siteId, reason, rejectComment, createdOn, date }: HolidayRequest): AppliedHoliday => ({
  status: applicationStatus[status],
  siteId,
  reason,
  rejectComment,
  createdOn: dateRecord(createdOn),
  holidayDate: dateRecord(Date.parse(date)),
});

/**
 * Holidays are kept without a year and get the one asked for: "01-26" with "2025" becomes
 * "2025-01-26". Requests are matched by holiday and by year, so last year's request does not show
 * on this year's day. Sorting, newest first, works on the filtered copy and leaves the
 * organisation's own order alone. A kind without holidays still gets its group, with an empty
 * list.
 */
function holidayConfig({ holidayRequests }: Organisation, empId: string, year: string): HolidayConfig {
  const own = holidayRequests.filter((request) => request.empId === empId);
  return {
    totalOptionalHolidays: optionalDays,
    holidayBalance: holidaysLeft(own, empId),
    holidayData: (['OPTIONAL', 'REGIONAL', 'PUBLIC'] as const).map((kind) => ({
      holidayName: kind,
      holidays: holidays
        .filter((holiday) => holiday.kind === kind)
        .map(({ id, name, date }) => ({
          _id: id,
          holidayName: name,
          holidayType: kind,
          startDate: `${year}-${date}`,
          dayOfHoliday: weekday(`${year}-${date}`),
          appliedHolidays: own
            .filter((request) => request.holidayId === id && request.date.startsWith(year))
            .sort((one, other) => other.createdOn - one.createdOn)
            .map(applied),
        })),
    })),
  };
}

const platformRoutes: Record<string, Answer> = {
  'POST /pre-signed-url': (call) => ({ preSignedUrl: signedFileAddress(call, call.json<{ filePath: string }>().filePath) }),

  'GET /org/{orgId}/emp/{empId}/holiday-config-emp': ({ params, query }, { organisation, clock }) =>
    holidayConfig(
      organisation,
      employeeOf(organisation, params.empId).uuid,
      query.get('year') ?? dayOf(clock.now()).slice(0, 4),
    ),
};

export const platform: Service = { at: pathOf('BASE_PLATFORM_URL'), access: 'bearer', routes: platformRoutes };

/** The picture view sends the token alone. */
export const platformPictures: Service = {
  at: pathOf('BASE_PLATFORM_URL'),
  access: 'token',
  routes: {
    'GET /{path*}': ({ params }, { organisation }) => facePicture(organisation, params.path),
  },
};
