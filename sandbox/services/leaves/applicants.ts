import { employeeOf, faceUrlOf, type Organisation } from '../../organisation';
import { siteNameOf } from '../../organisation/leaves';
import { roleOf } from '../../organisation/sites';
import type { Employee } from '../../organisation/types';

/** Whoever asks for a leave or a holiday, as the manager sees them. */
export function applicantOf(organisation: Organisation, request: { empId: string; siteId: string }) {
  const employee = employeeOf(organisation, request.empId);
  return {
    empId: employee.uuid,
    orgId: employee.orgId,
    nameInLowerCase: employee.nameInLowerCase,
    defaultRole: employee.defaultRole,
    defaultRoleName: roleOf(employee.defaultRole)?.name,
    siteName: siteNameOf(request),
    reportsTo: employee.reportsTo,
    faceReg: { faceUrl: faceUrlOf(organisation, employee) },
    contacts: employee.contacts.filter(({ type }) => type === 'MOBILE'),
  };
}

/** Without ids everything is let through. */
const isIn = (ids: string[] = [], id: string) => ids.length === 0 || ids.includes(id);

interface Wanted {
  siteIds?: string[];
  roleIds?: string[];
}

/** Finds the requests of the manager's own people, at these sites and in these roles. */
export const isOfOwnPeople =
  (organisation: Organisation, manager: Employee, { siteIds, roleIds }: Wanted) =>
  (request: { empId: string; siteId: string }) => {
    const { reportsTo, defaultRole } = employeeOf(organisation, request.empId);
    return reportsTo === manager.uuid && isIn(siteIds, request.siteId) && isIn(roleIds, defaultRole);
  };
