/*
 * Builds the complete demo organisation in memory from one moment. The day of `now` goes to the
 * seeds that need dates, so that leaves, holidays, declarations and tickets fit together. Common
 * lookups are passed on from here as well.
 */
import { dayOf } from './days';
import { seedDeclarations } from './declarations';
import { seedHolidayRequests } from './holidays';
import { seedLeaves } from './leaves';
import { seedNotifications } from './notifications';
import type { Organisation } from './organisation';
import { seedEmployees, withoutFace } from './people';
import { seedLogs } from './seedLogs';
import { seedTickets } from './tickets';

export { employeeOf, faceUrlOf, isActive, isFoundBy, teamOf, type Organisation } from './organisation';

export function seedOrganisation(now: number): Organisation {
  const today = dayOf(now);
  const employees = seedEmployees(today);
  const english = { code: 'en_IN', name: 'English(India)' };
  // Throws for an unknown id, so everybody named in the leave and holiday seeds has to be among
  // the employees.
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
    declarations: seedDeclarations(today),
    proofs: [],
    tickets: seedTickets(today),
  };
  // Comes last because `seedLogs` is handed the organisation with everything else already in it.
  organisation.logs = seedLogs(organisation, now);
  return organisation;
}
