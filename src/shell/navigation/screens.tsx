import type { ComponentType } from 'react';
import Home from '@/features/home/Home';
import { FeedsView } from '@/features/webHome';
import { later } from '@/ui/kit/page/later';

const oneOf = <Name extends string>(load: () => Promise<Record<Name, ComponentType>>, name: Name) =>
  later(async () => ({ default: (await load())[name] }));

const marking = () => import('@/features/attendance/markingScreen/screens');
const dashboard = () => import('@/features/attendance/dashboard/screens');
const help = () => import('@/features/help/screens');
const insurance = () => import('@/features/insurance/screens');
const separation = () => import('@/features/separation/screens');

/** Every screen by the name under which the stacks ask for it. Its code is loaded when it is first opened. */
export const screens = {
  // shell
  InSights: later(() => import('../screens/InSights')),
  TakeSelfie: later(() => import('../screens/TakeSelfie')),
  // attendance
  Tavrel: oneOf(dashboard, 'Tavrel'),
  LoginStatus: oneOf(dashboard, 'LoginStatus'),
  Roster: later(() => import('@/features/attendance/roster/Roster')),
  TransitionScreen: later(() => import('@/features/attendance/entry/TransitionScreen')),
  TavrelScreen: oneOf(marking, 'TavrelScreen'),
  TavrelStatusScreen: oneOf(marking, 'TavrelStatusScreen'),
  OfflineDBScreen: later(() => import('@/features/attendance/captures/OfflineDBScreen')),
  LogsRejectedPage: later(() => import('@/features/attendance/captures/LogsRejectedPage')),
  // home, profile and notifications
  Home, // the first to be seen: it comes with the app's own code
  FeedsView,
  NotificationCenter: later(() => import('@/features/notifications/NotificationCenter')),
  ProfileWrapper: later(() => import('@/features/profile/ProfileWrapper')),
  Setting: later(() => import('@/features/home/language/setting/Setting')),
  DocumentCentrePage: later(() => import('@/features/documents/list/DocumentCentrePage')),
  DetailPage: later(() => import('@/features/documents/folder/DetailPage')),
  // logs and regularisation
  Logs: later(() => import('@/features/logs/Logs')),
  DateSelection: later(() => import('@/features/logs/picker/DateSelectionPage')),
  Team: later(() => import('@/features/logs/approvals/Team')),
  RegularisationApprovals: later(() => import('@/features/logs/approvals/RegularisationApprovals')),
  // leaves and holidays
  Leaves: later(() => import('@/features/leaves/Leaves')),
  ApplyLeaves: later(() => import('@/features/leaves/ApplyLeaves')),
  LeaveDateSelection: later(() => import('@/features/leaves/LeaveDateSelection')),
  LeaveApproval: later(() => import('@/features/leaves/LeaveApproval')),
  OptionalHoliday: later(() => import('@/features/holidays/OptionalHoliday')),
  ApplyOptionalLeave: later(() => import('@/features/holidays/ApplyOptionalLeave')),
  ReApplyOptionalLeave: later(() => import('@/features/holidays/ReApplyOptionalLeave')),
  HolidaysApproval: later(() => import('@/features/holidays/HolidaysApproval')),
  // team
  MyTeam: later(() => import('@/features/team/home/MyTeam')),
  CompleteFaceRegistration: later(() => import('@/features/team/faceRegistration/CompleteFaceRegistration')),
  EditSiteOrRole: later(() => import('@/features/team/siteOrRole/EditSiteOrRole')),
  EmployeeProfile: later(() => import('@/features/team/profile/EmployeeProfile')),
  MyTeamListing: later(() => import('@/features/team/members/MyTeamListing')),
  SiteListing: later(() => import('@/features/team/sites/SiteListing')),
  SiteShiftMetricsListing: later(() => import('@/features/team/attendance/SiteShiftListing')),
  TeamAttendance: later(() => import('@/features/team/attendance/TeamAttendance')),
  TerminateEmployee: later(() => import('@/features/team/termination/TerminateEmployee')),
  // payroll, tax and insurance
  Payroll: later(() => import('@/features/payroll/landing/Payroll')),
  PayrollDetails: later(() => import('@/features/payroll/payslip/PayrollDetails')),
  SalaryInfo: later(() => import('@/features/payroll/salary/SalaryInfo')),
  ITDeclaration: later(() => import('@/features/tax/declaration/ITDeclaration')),
  ITComputation: later(() => import('@/features/tax/computation/ITComputation')),
  ProofSubmission: later(() => import('@/features/tax/proofs/ProofSubmission')),
  InsuranceList: oneOf(insurance, 'InsuranceList'),
  InsurancePlanDetails: oneOf(insurance, 'InsurancePlanDetails'),
  InsuranceHealthCard: oneOf(insurance, 'InsuranceHealthCard'),
  ProductInWebview: later(() => import('@/features/payroll/partner/ProductInWebview')),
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
} satisfies Record<string, ComponentType>;

export type ScreenName = keyof typeof screens;
