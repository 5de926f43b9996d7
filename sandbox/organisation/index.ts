import { Refusal } from '../http/reply';
import { dayOf, type Day } from './days';
import { seedHolidayRequests, type HolidayRequest } from './holidays';
import { seedLeaves, type Leave } from './leaves';
import type { Log } from './logs';
import { seedNotifications, type Notification } from './notifications';
import { seedEmployees, withoutFace } from './people';
import { seedLogs } from './seedLogs';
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
}

export function seedOrganisation(now: number): Organisation {
  const today = dayOf(now);
  const employees = seedEmployees(today);
  const english = { code: 'en_IN', name: 'English(India)' };
  const homeOf = (empId: string) => employees.find(({ uuid }) => uuid === empId)!.defaultLocation;
  const organisation: Organisation = {
    seededOn: today,
    employees,
    languages: new Map(employees.map(({ uuid }) => [uuid, uuid === 'emp-neha' ? { code: '', name: '' } : english])),
    faces: new Map(
      employees.filter(({ uuid }) => !withoutFace.includes(uuid.slice(4))).map(({ uuid }) => [uuid, 'drawn']),
    ),
    leaves: seedLeaves(today, homeOf),
    holidayRequests: seedHolidayRequests(today, homeOf),
    logs: [],
    notifications: new Map(employees.map(({ uuid }) => [uuid, seedNotifications(today)])),
  };
  organisation.logs = seedLogs(organisation, now);
  return organisation;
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
export const faceUrlOf = ({ faces }: Organisation, { uuid }: Employee) => (faces.has(uuid) ? `faces/${uuid}.jpg` : '');
