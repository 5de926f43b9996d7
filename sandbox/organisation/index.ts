import { Refusal } from '../http/reply';
import { dayOf, type Day } from './days';
import { seedEmployees, withoutFace } from './people';
import type { Employee, Language } from './types';

/** Everything that the demo organisation holds. */
export interface Organisation {
  seededOn: Day;
  employees: Employee[];
  /** Chosen app language by employee. */
  languages: Map<string, Language>;
  /** Who has a registered face; a picture once one was sent. */
  faces: Map<string, Buffer | 'drawn'>;
}

export function seedOrganisation(now: number): Organisation {
  const today = dayOf(now);
  const employees = seedEmployees(today);
  const english = { code: 'en_IN', name: 'English(India)' };
  return {
    seededOn: today,
    employees,
    languages: new Map(employees.map(({ uuid }) => [uuid, uuid === 'emp-neha' ? { code: '', name: '' } : english])),
    faces: new Map(
      employees.filter(({ uuid }) => !withoutFace.includes(uuid.slice(4))).map(({ uuid }) => [uuid, 'drawn']),
    ),
  };
}

export function employeeOf(organisation: Organisation, empId: string): Employee {
  const found = organisation.employees.find(({ uuid }) => uuid === empId);
  if (!found) throw new Refusal(404, `There is no employee "${empId}"`);
  return found;
}
