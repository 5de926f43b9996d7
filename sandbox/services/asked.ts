import type { Call } from '../http/call';
import { Refusal } from '../http/reply';
import { employeeOf, type Organisation } from '../organisation';
import { eachDay, type Day } from '../organisation/days';
import type { Employee } from '../organisation/types';

/** What calls ask for in their queries. A value that is missing or wrong refuses the call. */

export function dayAsked({ query }: Call, name: string): Day {
  const day = query.get(name) ?? '';
  if (!/^\d{4}-\d\d-\d\d$/.test(day) || Number.isNaN(Date.parse(day))) {
    throw new Refusal(400, `${name} is a day such as 2027-01-31`);
  }
  return day;
}

/** The days between `startDate` and `endDate`. */
export const daysAsked = (call: Call) => eachDay(dayAsked(call, 'startDate'), dayAsked(call, 'endDate'));

export function placeAsked({ query }: Call, ...names: [latitude: string, longitude: string]) {
  const [latitude, longitude] = names.map((name) => Number(query.get(name) || NaN));
  if (Number.isNaN(latitude + longitude)) throw new Refusal(400, `${names.join(' and ')} are needed`);
  return { latitude, longitude };
}

/** Who `empId` names, else the caller. */
export function employeeAsked({ query }: Call, organisation: Organisation, me: Employee): Employee {
  const empId = query.get('empId');
  return empId === null ? me : employeeOf(organisation, empId);
}
