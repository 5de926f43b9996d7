/*
 * Turns a table of dynamic imports into components that the stacks can register by name. Each row
 * is a function that yields an object with a `default` component; modules with several named
 * screens are brought into that shape by `oneOf`. `screenOf` then joins loading and profiling into
 * one step and hands it to `later`. `Home` and `FeedsView` are imported directly and skip that
 * path. The components are made while this module is evaluated, so a route has the same one in
 * every render.
 */
import type { ComponentType } from 'react';
import Home from '@/features/home/Home';
import { FeedsView } from '@/features/webHome';
import { crashReports } from '@/platform/crashReports';
import { doOnce } from '@/platform/doOnce';
import { later } from '@/ui/kit/page/later';

/**
 * The shape that `import()` gives for a module with a default export, so such rows need no
 * adapter.
 */
type Load = () => Promise<{ default: ComponentType }>;

/**
 * Picks one named export and passes it on as `default`: `oneOf(help, 'YourQuery')` gives a
 * function that loads the help module and returns its `YourQuery`. Nothing is loaded until that
 * function is called. The compiler refuses a name that the module doesn't export as a component.
 */
const oneOf =
  <Name extends string>(load: () => Promise<Record<Name, ComponentType>>, name: Name): Load =>
  async () => ({ default: (await load())[name] });

/**
 * These five imports each serve several rows. A module is evaluated once, so the second screen of
 * a group reuses what the first one loaded. The path stands as a literal in each `import()`
 * because the bundler has to find it without running the code.
 */
const marking = () => import('@/features/attendance/markingScreen/screens');
const dashboard = () => import('@/features/attendance/dashboard/screens');
const help = () => import('@/features/help/screens');
const insurance = () => import('@/features/insurance/screens');
const separation = () => import('@/features/separation/screens');

/** The code of each screen. It is loaded when the screen is first opened. */
const code = {
  // shell
  InSights: () => import('../screens/InSights'),
  TakeSelfie: () => import('../screens/TakeSelfie'),
  // attendance
  Tavrel: oneOf(dashboard, 'Tavrel'),
  LoginStatus: oneOf(dashboard, 'LoginStatus'),
  Roster: () => import('@/features/attendance/roster/Roster'),
  TransitionScreen: () => import('@/features/attendance/entry/TransitionScreen'),
  TavrelScreen: oneOf(marking, 'TavrelScreen'),
  TavrelStatusScreen: oneOf(marking, 'TavrelStatusScreen'),
  OfflineDBScreen: () => import('@/features/attendance/captures/OfflineDBScreen'),
  LogsRejectedPage: () => import('@/features/attendance/captures/LogsRejectedPage'),
  // home, profile and notifications
  NotificationCenter: () => import('@/features/notifications/NotificationCenter'),
  ProfileWrapper: () => import('@/features/profile/ProfileWrapper'),
  Setting: () => import('@/features/home/language/setting/Setting'),
  DocumentCentrePage: () => import('@/features/documents/list/DocumentCentrePage'),
  // Opened by the route `DocumentDetail`. The `screen` field of a route must match the key here,
  // not the route's own name.
  DetailPage: () => import('@/features/documents/folder/DetailPage'),
  // logs and regularisation
  Logs: () => import('@/features/logs/Logs'),
  DateSelection: () => import('@/features/logs/picker/DateSelectionPage'),
  Team: () => import('@/features/logs/approvals/Team'),
  RegularisationApprovals: () => import('@/features/logs/approvals/RegularisationApprovals'),
  // leaves and holidays
  Leaves: () => import('@/features/leaves/Leaves'),
  ApplyLeaves: () => import('@/features/leaves/ApplyLeaves'),
  LeaveDateSelection: () => import('@/features/leaves/LeaveDateSelection'),
  LeaveApproval: () => import('@/features/leaves/LeaveApproval'),
  OptionalHoliday: () => import('@/features/holidays/OptionalHoliday'),
  ApplyOptionalLeave: () => import('@/features/holidays/ApplyOptionalLeave'),
  ReApplyOptionalLeave: () => import('@/features/holidays/ReApplyOptionalLeave'),
  HolidaysApproval: () => import('@/features/holidays/HolidaysApproval'),
  // team
  MyTeam: () => import('@/features/team/home/MyTeam'),
  CompleteFaceRegistration: () => import('@/features/team/faceRegistration/CompleteFaceRegistration'),
  EditSiteOrRole: () => import('@/features/team/siteOrRole/EditSiteOrRole'),
  EmployeeProfile: () => import('@/features/team/profile/EmployeeProfile'),
  MyTeamListing: () => import('@/features/team/members/MyTeamListing'),
  SiteListing: () => import('@/features/team/sites/SiteListing'),
  // The key and the file's name differ; `routes` asks for the key.
  SiteShiftMetricsListing: () => import('@/features/team/attendance/SiteShiftListing'),
  TeamAttendance: () => import('@/features/team/attendance/TeamAttendance'),
  TerminateEmployee: () => import('@/features/team/termination/TerminateEmployee'),
  // payroll, tax and insurance
  Payroll: () => import('@/features/payroll/landing/Payroll'),
  PayrollDetails: () => import('@/features/payroll/payslip/PayrollDetails'),
  // Opened by the route `CurrentSalaryRate`.
  SalaryInfo: () => import('@/features/payroll/salary/SalaryInfo'),
  ITDeclaration: () => import('@/features/tax/declaration/ITDeclaration'),
  ITComputation: () => import('@/features/tax/computation/ITComputation'),
  ProofSubmission: () => import('@/features/tax/proofs/ProofSubmission'),
  InsuranceList: oneOf(insurance, 'InsuranceList'),
  InsurancePlanDetails: oneOf(insurance, 'InsurancePlanDetails'),
  InsuranceHealthCard: oneOf(insurance, 'InsuranceHealthCard'),
  ProductInWebview: () => import('@/features/payroll/partner/ProductInWebview'),
  // help and support
  HelpAndSupport: oneOf(help, 'HelpAndSupport'),
  HelpCategorySection: oneOf(help, 'HelpCategorySection'),
  HelpSubCategoryDetail: oneOf(help, 'HelpSubCategoryDetail'),
  ITDeclarationFAQ: oneOf(help, 'ITDeclarationFAQ'),
  YourQuery: oneOf(help, 'YourQuery'),
  QueryDetailPage: oneOf(help, 'QueryDetailPage'),
  HelpZendeskForm: oneOf(help, 'HelpZendeskForm'),
  ApiFailureScreen: oneOf(help, 'ApiFailureScreen'),
  // separation
  GuidelinesPage: oneOf(separation, 'GuidelinesPage'),
  OfficialDetailPage: oneOf(separation, 'OfficialDetailPage'),
  SeparationRequestPage: oneOf(separation, 'SeparationRequestPage'),
  SeparationRequests: oneOf(separation, 'SeparationRequests'),
  ClearanceFormPage: oneOf(separation, 'ClearanceFormPage'),
} satisfies Record<string, Load>;

/** Reports how long the screen takes to appear. Wrapped only once: two open copies of a route are the same component. */
function screenOf([name, load]: [string, Load]): [string, ComponentType] {
  // The profile is put on inside the step given to `doOnce`, together with the import. If a later
  // load gave a newly wrapped component, React would take it for another type and mount the screen
  // afresh, losing its state. The reports carry the key of the table: the route `Selfie` is
  // reported as `TakeSelfie`.
  return [name, later(doOnce(async () => ({ default: crashReports.profile(name, (await load()).default) })))];
}

/** Every screen by the name under which the stacks ask for it. */
export const screens = {
  Home: crashReports.profile('Home', Home), // the first to be seen: it comes with the app's own code
  FeedsView,
  ...(Object.fromEntries(Object.entries(code).map(screenOf)) as Record<keyof typeof code, ComponentType>),
};

/**
 * Covers the two direct screens and the keys of `code`. The cast above is what keeps those keys,
 * since `Object.fromEntries` alone knows only strings. Through this type a route can't name a
 * screen that isn't here.
 */
export type ScreenName = keyof typeof screens;
