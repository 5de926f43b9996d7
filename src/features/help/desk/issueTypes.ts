/*
 * Defines the issue types that tickets are filed under, grouped by module. A helper derives the
 * tag from the module and the name, so "Past Attendance record" becomes
 * "attendance__past_attendance_record". The map then lets a form get from a module and an issue's
 * name to the type.
 */
import { MODULES } from '../modules';

export interface IssueType {
  /** The issue's key in the catalogue of answers too. */
  name: string;
  /**
   * The double underscore parts module from issue, and single ones stand for spaces; reading a tag
   * back relies on both.
   */
  tag: string;
}

/** Makes names such as "attendance__marking_attendance", from which a ticket's module and issue are read later. */
const issueTypes = <Name extends string>(module: string, names: Record<Name, string>) =>
  Object.fromEntries(
    Object.entries<string>(names).map(([member, name]) => [
      member,
      { name, tag: `${module}__${name.toLowerCase().replaceAll(' ', '_')}` },
    ]),
  ) as Record<Name, IssueType>;

export const LOGIN_SUB_TYPES = issueTypes('login', { LOGIN_FAILURE: 'Login failure', OTHER: 'Other' });

export const ATTENDANCE_SUB_TYPES = issueTypes('attendance', {
  ADDING_LOG: 'Adding Log',
  EDITING_LOG: 'Editing log',
  DELETE_LOG: 'Delete log',
  FACE_REGISTRATION: 'Face registration',
  MARKING_ATTENDANCE: 'Marking Attendance',
  PAST_ATTENDANCE_RECORD: 'Past Attendance record',
  WEEKLY_OFF: 'Weekly off',
  SHIFT_RELATED: 'Shift related',
  OTHER: 'Other',
});

export const LEAVES_SUB_TYPES = issueTypes('leaves', {
  APPLY_LEAVES: 'Apply leaves',
  CANCEL_LEAVES: 'Cancel leaves',
  OTHER: 'Other',
});

/** Offered by no form yet. */
export const SALARY_SUB_TYPES = issueTypes('salary', { PF: 'PF', SALARY: 'Salary', OTHER: 'Other' });

export const PROFILE_SUB_TYPES = issueTypes('profile', { LOGOUT_FAILURE: 'Logout failure', OTHER: 'Other' });

export const TROUBLESHOOT_SUB_TYPES = issueTypes('troubleshoot', {
  TROUBLESHOOT_ISSUES: 'Troubleshoot issues',
  OTHER: 'Other',
});

/**
 * Written by hand without a double underscore, as it belongs to no module.
 */
export const CALL_REQUEST_TYPES = { CALL_REQUEST: { name: 'Call Request', tag: 'call_request' } } as const;

/**
 * Salary has no entry, so looking up its issues gives undefined.
 */
export const ISSUE_WITH_SUB_TYPE_MAP: Partial<Record<string, Record<string, IssueType>>> = {
  [MODULES.Login]: LOGIN_SUB_TYPES,
  [MODULES.Attendance]: ATTENDANCE_SUB_TYPES,
  [MODULES.Leaves]: LEAVES_SUB_TYPES,
  [MODULES.Profile]: PROFILE_SUB_TYPES,
  [MODULES.Troubleshoot]: TROUBLESHOOT_SUB_TYPES,
};

/**
 * Compares names exactly, including case: "Adding Log" is found, "Adding log" is not.
 */
export const issueTypeOf = (module: string, name: string): IssueType | undefined =>
  Object.values(ISSUE_WITH_SUB_TYPE_MAP[module] ?? {}).find((type) => type.name === name);
