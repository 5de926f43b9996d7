/*
 * Works out what an employee may do by joining three lists: rights for everyone, those of the
 * default role and those of the single person. A role or person without an entry adds nothing, so
 * a guard ends up with the common rights alone.
 */
import { orgId } from './ids';
import type { Employee } from './types';

const everyone = [
  'MARK_ATTENDANCE:SELF',
  'ZELVORA_BUSINESS_TAVREL:ROSTER',
  'ZELVORA_BUSINESS_TAVREL:LEAVE',
  'ZELVORA_BUSINESS_TAVREL:HOLIDAY',
  'ZELVORA_BUSINESS_LOGS:LOGS',
  'PAYR_APP:ENABLE',
  'EMPLOYEE_DOCUMENT:LIST',
  'EMPLOYEE_DOCUMENT:DOWNLOAD',
  'EMP_PROFILE:APPLY_OR_UPDATE_SELF_RESIGNATION',
];

const leaders = [
  'MARK_ATTENDANCE:OTHER',
  'MY_TEAM_EMPLOYEES:VIEW',
  'MY_TEAM_EMPLOYEES_PROFILE:VIEW',
  'EMP_PROFILE_FACE:EDIT',
  'EMP_PROFILE:EDIT',
  'EMP_MGMT:TERMINATE',
  'TEAM_SELF_REGULARISATION:APPROVE-REJECT',
  'EMP_PROFILE:GET_RESIGNATIONS_LIST',
];

const byRole: Record<string, string[]> = {
  'role-supervisor': [
    ...leaders,
    'TEAM_REGULARISATION:ESCALATE-REJECT',
    'LEAVE_APPROVAL:L1MOBILE',
    'HOLIDAY_APPROVAL:L1MOBILE',
    'EMP_PROFILE:APPROVE_OR_REJECT_REPORTEES_RESIGNATION',
  ],
  'role-manager': [
    ...leaders,
    'TEAM_REGULARISATION:APPROVE-REJECT',
    'LEAVE_APPROVAL:L2MOBILE',
    'HOLIDAY_APPROVAL:L2MOBILE',
    'EMP_PROFILE:APPROVE_OR_REJECT_EVERYONES_RESIGNATION',
  ],
};

const byPerson: Record<string, string[]> = {
  'emp-imran': ['UPSKILL_APP:ENABLE', 'ESS_HOMEPAGE:ORG-LAYOUT'],
};

/**
 * Gives an object keyed by right, each holding true under the organisation's id. A supervisor gets
 * 9 + 8 + 4 = 21 of them; those in missing are taken out whichever list they came from.
 */
export const permissionsOf = ({ uuid, defaultRole }: Employee, missing: string[] = []) =>
  Object.fromEntries(
    [...everyone, ...(byRole[defaultRole] ?? []), ...(byPerson[uuid] ?? [])]
      .filter((right) => !missing.includes(right))
      .map((right) => [right, { [orgId]: true }]),
  );
