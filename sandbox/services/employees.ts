/*
 * Reads and writes single employee records, and takes in the routes for team lists and
 * resignations. Records keep their resignation days as plain text. singleRecord turns these into
 * date objects on the way out and plainDays turns them back on the way in, so a record that was
 * read can be sent back whole.
 */
import { Refusal } from '../http/reply';
import { pathOf, type Service } from '../http/router';
import { employeeOf, teamOf } from '../organisation';
import { dateRecord, dayOf } from '../organisation/days';
import type { Employee } from '../organisation/types';
import { resignationRoutes } from './resignations';
import { teamListRoutes } from './teamLists';

/**
 * Both directions use this list. A resignation date added to the record must be named here too, or
 * it would skip the conversion.
 */
const resignationDays = ['resignationInitiatedOn', 'requestedLastWorkingDate', 'approvedLastWorkingDate'] as const;

/** A record read by itself carries its resignation dates as `{ $date }`; lists carry plain text. */
function singleRecord(employee: Employee) {
  // Dates that are not set are left out here, which is what makes the non-null assertion below
  // hold.
  const dates = resignationDays.filter((name) => employee[name]);
  return {
    ...employee,
    ...Object.fromEntries(dates.map((name) => [name, dateRecord(Date.parse(employee[name]!))])),
    resignationHistory: employee.resignationHistory?.map((entry) => ({
      ...entry,
      resignationUpdatedOn: dateRecord(Date.parse(entry.resignationUpdatedOn)),
    })),
  };
}

/** The days of a record that comes back, as they are kept. */
const toDay = (date: unknown) => dayOf(Date.parse((date as { $date?: string })?.$date ?? String(date)));

/**
 * The reverse of singleRecord. It takes dates in either form, since toDay reads $date if there is
 * one and otherwise the value itself.
 */
function plainDays(record: Partial<Employee>): Partial<Employee> {
  // A day sent as null or empty is not parsed but passes through the spread as it came, so a date
  // can be cleared.
  const dates = resignationDays.filter((name) => record[name]);
  return {
    ...record,
    ...Object.fromEntries(dates.map((name) => [name, toDay(record[name])])),
    resignationHistory: record.resignationHistory?.map((entry) => ({
      ...entry,
      resignationUpdatedOn: toDay(entry.resignationUpdatedOn),
    })),
  };
}

export const employees: Service = {
  at: pathOf('BASE_EMP_URL'),
  access: 'bearer',
  routes: {
    'GET /employee/emp-info': (_call, _world, me) => singleRecord(me),

    // "search" stands where a single record has its id, so it comes first.
    ...teamListRoutes,
    ...resignationRoutes,

    'GET /org/{orgId}/employee/{empId}': ({ params }, { organisation }) =>
      singleRecord(employeeOf(organisation, params.empId)),

    'PUT /org/{orgId}/employee/{empId}': (call, { organisation }, me) => {
      const employee = employeeOf(organisation, call.params.empId);
      // People may write their own record and those of their team.
      const mayWrite = employee === me || teamOf(organisation, me.uuid).includes(employee);
      if (!mayWrite) throw new Refusal(403, 'This is not your team');
      // Taken before the write and put last in the assignment, so whatever the body says, these
      // four fields keep their values.
      const { uuid, _id, userId, orgId } = employee;
      Object.assign(employee, plainDays(call.json()), { uuid, _id, userId, orgId });
      return {};
    },
  },
};
