import { pathOf, type Service } from '../http/router';
import { dateRecord } from '../organisation/days';
import type { Employee } from '../organisation/types';

const resignationDays = ['resignationInitiatedOn', 'requestedLastWorkingDate', 'approvedLastWorkingDate'] as const;

/** A record read by itself carries its resignation dates as `{ $date }`; lists carry plain text. */
function singleRecord(employee: Employee) {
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

export const employees: Service = {
  at: pathOf('BASE_EMP_URL'),
  access: 'bearer',
  routes: {
    'GET /employee/emp-info': (_call, _world, me) => singleRecord(me),
  },
};
