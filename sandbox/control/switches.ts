import { resignationRules, type ResignationRules } from '../organisation/resignations';

export const refusals = {
  FACE_NOT_FOUND: 'Your face was not found',
  OT_NOT_ASSIGNED: 'No overtime is assigned to you',
  LOGS_OVER_LAPPING: 'There is already a log at this time',
  RESTRICTED_LEAVE: 'You are on leave',
  EMP_NOT_FOUND: 'Nobody with this face works here',
  NO_SHIFT_ASSIGNED: 'No shift is assigned to you',
  WRONG_SHIFT: 'This is not your shift',
  WRONG_SHIFT_TIME: 'Your shift is at another time',
  NO_PERMISSION: 'You may not mark attendance',
  WEEKLY_OFF: 'It is your weekly off',
  REST_DAY: 'It is your rest day',
  DIFFERENT_LOCATION: 'You started at another site',
  EMP_TERMINATED: 'You no longer work here',
  ALREADY_LOGGED_IN: 'You have just started your shift',
  ALREADY_LOGGED_OUT: 'You have just ended your shift',
  BGV_NOT_VERFIED: 'Your background check is not done yet',
  NO_DEVICE_WITH_IN_SITE: 'There is no device at this site',
};

export type RefusalType = keyof typeof refusals;

/** What the organisation has switched on, as the app reads it. */
const orgConfig = {
  isHierarchicalViewEnabled: true,
  isRoleUpdateEnabled: true,
  isRegularisationEnabled: true,
  isEmpRegularisationEnabled: true,
  regularisation: { level: 2 },
  empRegularisation: { level: 1 },
  daysToEditRosterHistory: 30,
  fendraApp: { isSelfFaceRegEnabled: true },
};

export interface Switches {
  /** Who shows what people earn: the app itself, or a partner with a menu or with a single page. */
  payPartner: 'none' | 'menu' | 'page';
  orgConfig: typeof orgConfig;
  /** The organisation has no attendance: its configuration answers 426. */
  isAttendanceOff: boolean;
  /** Refuses the next markings, so many times. */
  markingRefusal?: { type: RefusalType; times: number };
  remoteConfig: Record<string, unknown>;
  resignationRules: ResignationRules;
  /** Rights such as "EMP_PROFILE:EDIT" that nobody has. */
  missingRights: string[];
  /** The learning module that comes before the home web app. */
  module: 'none' | 'unfinished' | 'finished' | 'unavailable';
  /** So many sites and as many roles come on top, as tags alone. */
  moreTags: number;
  /** So many of the spare sites are there: the first has no shifts, the second suggests several. */
  moreSites: number;
  /** So many more shifts stand on each day of the upcoming ones. */
  moreAssignments: number;
}

export const startSwitches = (): Switches => ({
  orgConfig,
  isAttendanceOff: false,
  payPartner: 'none',
  missingRights: [],
  resignationRules,
  module: 'none',
  moreTags: 0,
  moreSites: 0,
  moreAssignments: 0,
  remoteConfig: { tavrel_employee_app_mandatory_version: 0 },
});
