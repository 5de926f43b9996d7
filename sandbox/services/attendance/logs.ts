/*
 * Turns stored logs into the records the app reads, and answers for an employee's days by site and
 * for the current month. logs-info builds one part per site through siteLogs, which combines the
 * logs in the range with a report for each day; the month's summary uses the reports alone.
 * timesRecord, defaultRoleRecord and seconds are shared with the approvals and corrections, so a
 * change to them shows there too.
 */
import type { Log as LogRecord, MonthSummary, SiteLogs } from '../../../src/store/types';
import type { Answer } from '../../http/router';
import { employeeOf, type Organisation } from '../../organisation';
import { dayOf, eachDay, utcText, type Day } from '../../organisation/days';
import { logsOf, type Log, type LogTimes } from '../../organisation/logs';
import { reportOf } from '../../organisation/reports';
import { roleOf, siteOf, sites, sitesOf, spareSites, type Site } from '../../organisation/sites';
import type { Employee } from '../../organisation/types';
import { daysAsked, employeeAsked } from '../asked';
import { shiftRecord, siteRoles } from './sites';

/**
 * Times are in milliseconds: 90,500 between start and end gives 91. A log that still runs gives 0.
 */
export const seconds = ({ start, end }: Pick<LogTimes, 'start' | 'end'>) => (end ? Math.round((end - start) / 1000) : 0);

/**
 * Takes bare times, so that a log and the proposal of its correction go through the same
 * conversion. An unknown role leaves the role fields undefined.
 */
export const timesRecord = (times: LogTimes, { defaultRole }: Employee) => {
  const role = roleOf(times.roleId);
  return {
    loginTime: utcText(times.start),
    logoutTime: times.end ? utcText(times.end) : '',
    elapsedTime: seconds(times),
    roleId: role?.id,
    roleName: role?.name,
    functionRoleId: role?.functionId,
    functionRoleName: role?.functionName,
    isRoleCaptureByDefault: times.roleId === defaultRole,
  };
};

/**
 * Kept apart from timesRecord because the role worked in may differ from the employee's usual one.
 */
export const defaultRoleRecord = ({ defaultRole }: Employee) => {
  const role = roleOf(defaultRole);
  return {
    defaultRole,
    defaultRoleName: role?.name,
    functionId: role?.functionId,
    functionName: role?.functionName,
  };
};

/**
 * The stored times stay at the top level even while a change waits; the proposed ones stand under
 * regularisation. Without a correction the spread adds nothing.
 */
function logRecord(log: Log, employee: Employee): LogRecord {
  const { correction } = log;
  return {
    _id: log.id,
    siteId: log.siteId,
    siteName: siteOf(log.siteId).name,
    shiftId: log.shiftId,
    ...timesRecord(log, employee),
    ...defaultRoleRecord(employee),
    loginLocation: log.startPosition,
    logoutLocation: log.endPosition,
    weekOffReviewDetails: log.isInReview ? { isWeekOffReviewLog: true, status: 'PENDING' } : undefined,
    ...(correction && {
      action: correction.action,
      regularisationStatus: correction.status,
      regularisationReason: correction.reason,
      othersRemark: correction.othersRemark,
      regularisation: correction.proposal && {
        ...timesRecord(correction.proposal, employee),
        modifiedOn: utcText(correction.modifiedOn),
      },
    }),
  };
}

/** One site's part of an employee's days; a site without logs is named too, as new logs can be asked for there. */
function siteLogs(organisation: Organisation, employee: Employee, site: Site, days: Day[], now: number): SiteLogs {
  // Needs days in ascending order and not empty, as the first and last of them bound the search.
  // The result spans every site and is narrowed to this one below.
  const logs = logsOf(organisation, employee.uuid, days[0], days[days.length - 1]);
  return {
    siteId: site.id,
    siteName: site.name,
    nameInLowerCase: employee.nameInLowerCase,
    isActive: true,
    shifts: site.shifts.map((shift) => ({ ...shiftRecord(shift), isActive: true })),
    roles: siteRoles(site, employee).map(({ id, name, functionId, functionName, isDefault }) => ({
      roleId: id, roleName: name, functionId, functionName, isActive: true, isDefault,
    })),
    logs: logs
      .filter(({ siteId }) => siteId === site.id)
      .sort((one, other) => one.start - other.start)
      .map((log) => logRecord(log, employee)),
    reports: days.flatMap((day) => {
      const report = reportOf(organisation, employee, day, now);
      // A day's report names a single site, so the day is listed there and left out of the other
      // sites' parts.
      if (report?.siteId !== site.id) return [];
      const { status, elapsedTime, extraHours } = report;
      return [{ date: day, status, elapsedTime, extraHours }];
    }),
  };
}

export const logRoutes: Record<string, Answer> = {
  'GET /emp/logs-info': (call, { organisation, clock }, me) => {
    const employee = employeeAsked(call, organisation, me);
    const days = daysAsked(call);
    const held = sitesOf(employee);
    // Looks at the employee's logs of any time, not just the days asked for. It merely admits a
    // spare site to the list; the last filter still drops it unless it has logs or reports in
    // these days or is one the employee holds.
    const worked = new Set(organisation.logs.filter(({ empId }) => empId === employee.uuid).map(({ siteId }) => siteId));
    return [...sites, ...spareSites.filter(({ id }) => worked.has(id))]
      .map((site) => siteLogs(organisation, employee, site, days, clock.now()))
      .filter(({ siteId, logs, reports }) => logs?.length || reports.length || held.some(({ id }) => id === siteId));
  },

  'GET /org/{orgId}/emp/{empId}/log-stats/currentMonth': ({ params }, { organisation, clock }): Omit<MonthSummary, 'empId'> => {
    const employee = employeeOf(organisation, params.empId);
    const today = dayOf(clock.now());
    // The first eight characters of a day such as 2027-01-31 are 2027-01-, so adding 01 gives the
    // first of the month. The range ends today.
    const statuses = eachDay(`${today.slice(0, 8)}01`, today).map(
      (day) => reportOf(organisation, employee, day, clock.now())?.status,
    );
    // Days without a report are undefined here and fall under none of the three counts.
    const count = (wanted: string) => statuses.filter((status) => status === wanted).length;
    return { present: count('PRESENT'), absent: count('ABSENT'), halfDay: count('HALFDAY') };
  },
};
