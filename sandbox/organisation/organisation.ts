import { Refusal } from '../http/reply';
import type { Day } from './days';
import type { Proof, TaxDeclaration } from './declarations';
import type { HolidayRequest } from './holidays';
import type { Leave } from './leaves';
import type { Log } from './logTypes';
import type { Notification } from './notifications';
import type { Ticket } from './tickets';
import type { Employee, Language } from './types';

/** Everything that the demo organisation holds. Day reports and figures are worked out from it, never stored. */
export interface Organisation {
  seededOn: Day;
  employees: Employee[];
  /** Chosen app language by employee. */
  languages: Map<string, Language>;
  /** Who has a registered face, and the picture once one was sent. */
  faces: Map<string, Buffer | 'drawn'>;
  leaves: Leave[];
  holidayRequests: HolidayRequest[];
  logs: Log[];
  /** By employee. */
  notifications: Map<string, Notification[]>;
  /** By `declarationKey`. */
  declarations: Map<string, TaxDeclaration>;
  proofs: Proof[];
  /** Latest first. */
  tickets: Ticket[];
}

export function employeeOf({ employees }: Organisation, empId: string): Employee {
  const found = employees.find(({ uuid }) => uuid === empId);
  if (!found) throw new Refusal(404, `There is no employee "${empId}"`);
  return found;
}

/** Everybody below a manager in the reporting line. */
export function teamOf(organisation: Organisation, managerId: string): Employee[] {
  const reportees = organisation.employees.filter(({ reportsTo }) => reportsTo === managerId);
  return reportees.flatMap((employee) => [employee, ...teamOf(organisation, employee.uuid)]);
}

export const isActive = ({ terminationDate }: Employee) => !terminationDate;
export const isEmployedOn = (day: Day, { joiningDate, terminationDate }: Employee) =>
  joiningDate <= day && (!terminationDate || day < terminationDate);

/** Whether a search text is part of the name or the number. */
export const isFoundBy = (search: string, { nameInLowerCase, employeeId }: Employee) =>
  `${nameInLowerCase} ${employeeId.toLowerCase()}`.includes(search.toLowerCase());

export const faceUrlOf = ({ faces }: Organisation, { uuid }: Employee) => (faces.has(uuid) ? `faces/${uuid}.jpg` : '');
