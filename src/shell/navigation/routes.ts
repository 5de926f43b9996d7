import type { STATUS_BAR_COLORS } from '@/ui/theme';
import type { ScreenName } from './screens';

interface Route {
  screen: ScreenName;
  /** PRIMARY unless said. */
  statusBar?: keyof typeof STATUS_BAR_COLORS;
  /** Inside the tab "Home". */
  hidesTabBar?: true;
  /** Coming back from it inside the tab "Home", the home page loads again. */
  reloadsHome?: true;
}

type Screens = ReactNavigation.ScreenParams & { Home: undefined; MyTeam: undefined; Profile: undefined };

type OpensWithoutParams = { [Name in keyof Screens]: undefined extends Screens[Name] ? Name : never }[keyof Screens];

/** A reload brings no parameters: a route that needs them says what opens in its place. */
type Reopening<Params> = undefined extends Params ? { reopensAs?: never } : { reopensAs: OpensWithoutParams };

type Routes = { [Name in keyof Screens]: Route & Reopening<Screens[Name]> };

/** Every route below the tabs. Screens open one another by these names. */
export const routes = {
  Home: { screen: 'Home' },
  CompleteFaceRegistration: {
    screen: 'CompleteFaceRegistration',
    statusBar: 'WHITE',
    hidesTabBar: true,
    reloadsHome: true,
  },
  Leaves: { screen: 'Leaves' },
  OptionalHoldiday: { screen: 'OptionalHoliday', hidesTabBar: true },
  OptionalLeaveApply: { screen: 'ApplyOptionalLeave', hidesTabBar: true, reopensAs: 'OptionalHoldiday' },
  ReApplyOptionalLeave: { screen: 'ReApplyOptionalLeave', hidesTabBar: true, reopensAs: 'OptionalHoldiday' },
  Tavrel: { screen: 'Tavrel', reloadsHome: true },
  Selfie: { screen: 'TakeSelfie' },
  LoginStatus: { screen: 'LoginStatus' },
  DateSelection: { screen: 'DateSelection' },
  Roster: { screen: 'Roster' },
  ApplyLeaves: { screen: 'ApplyLeaves', reopensAs: 'Leaves' },
  LeaveDateSelection: { screen: 'LeaveDateSelection', reopensAs: 'Leaves' },
  Logs: { screen: 'Logs', reloadsHome: true },
  Payroll: { screen: 'Payroll' },
  ITDeclaration: { screen: 'ITDeclaration' },
  CurrentSalaryRate: { screen: 'SalaryInfo' },
  PayrollDetails: { screen: 'PayrollDetails' },
  ITComputation: { screen: 'ITComputation' },
  Insurance: { screen: 'InsuranceList' },
  InsurancePlanDetails: { screen: 'InsurancePlanDetails', reopensAs: 'Insurance' },
  InsuranceHealthCard: { screen: 'InsuranceHealthCard' },
  ProofSubmission: { screen: 'ProofSubmission', reopensAs: 'ITDeclaration' },
  ProductInWebview: { screen: 'ProductInWebview' },
  Setting: { screen: 'Setting', hidesTabBar: true },
  TransitionScreen: { screen: 'TransitionScreen', hidesTabBar: true, reloadsHome: true },
  TavrelScreen: { screen: 'TavrelScreen', statusBar: 'LIGHT_GREEN', hidesTabBar: true },
  TavrelStatusScreen: { screen: 'TavrelStatusScreen', hidesTabBar: true, reopensAs: 'TransitionScreen' },
  OfflineDBScreen: { screen: 'OfflineDBScreen', statusBar: 'WHITE', hidesTabBar: true },
  LogsRejectedPage: { screen: 'LogsRejectedPage', statusBar: 'WHITE', hidesTabBar: true },
  DocumentCentre: { screen: 'DocumentCentrePage', statusBar: 'GRADIENT_PINK' },
  DocumentDetail: { screen: 'DetailPage', statusBar: 'GRADIENT_PINK', reopensAs: 'DocumentCentre' },

  Team: { screen: 'Team' },
  RegularisationApprovals: { screen: 'RegularisationApprovals' },
  MyTeam: { screen: 'MyTeam', statusBar: 'SKY_BLUE_FADED' },
  EditSiteOrRole: { screen: 'EditSiteOrRole', statusBar: 'WHITE', reopensAs: 'MyTeam' },
  EmployeeProfile: { screen: 'EmployeeProfile', statusBar: 'WHITE', reopensAs: 'MyTeam' },
  MyTeamListing: { screen: 'MyTeamListing', statusBar: 'WHITE' },
  SiteListing: { screen: 'SiteListing', statusBar: 'WHITE' },
  SiteShiftMetricsListing: { screen: 'SiteShiftMetricsListing', statusBar: 'WHITE', reopensAs: 'MyTeam' },
  TeamAttendance: { screen: 'TeamAttendance', statusBar: 'WHITE', reopensAs: 'MyTeam' },
  TerminateEmployee: { screen: 'TerminateEmployee', statusBar: 'WHITE', reopensAs: 'MyTeam' },
  LeaveApproval: { screen: 'LeaveApproval', statusBar: 'WHITE' },
  HolidaysApproval: { screen: 'HolidaysApproval', statusBar: 'WHITE' },
  SeparationRequests: { screen: 'SeparationRequests', statusBar: 'WHITE' },
  SeparationRequest: { screen: 'SeparationRequestPage', statusBar: 'WHITE' },
  ClearanceForm: { screen: 'ClearanceFormPage', statusBar: 'WHITE', reopensAs: 'SeparationRequests' },

  Profile: { screen: 'ProfileWrapper', statusBar: 'WHITE' },
  OfficialDetail: { screen: 'OfficialDetailPage', statusBar: 'WHITE' },

  HelpAndSupport: { screen: 'HelpAndSupport', statusBar: 'WHITE' },
  HelpCategorySection: { screen: 'HelpCategorySection', statusBar: 'WHITE', reopensAs: 'HelpAndSupport' },
  HelpCategorySubSection: { screen: 'HelpCategorySection', statusBar: 'WHITE', reopensAs: 'HelpAndSupport' },
  HelpSubCategoryDetail: { screen: 'HelpSubCategoryDetail', statusBar: 'WHITE', reopensAs: 'HelpAndSupport' },
  YourQuery: { screen: 'YourQuery', statusBar: 'WHITE' },
  QueryDetail: { screen: 'QueryDetailPage', statusBar: 'WHITE', reopensAs: 'YourQuery' },
  HelpZendeskForm: { screen: 'HelpZendeskForm', statusBar: 'WHITE', reopensAs: 'HelpAndSupport' },
  ApiFailure: { screen: 'ApiFailureScreen', statusBar: 'WHITE' },
} as const satisfies Routes;

export type RouteName = keyof typeof routes;

export const routeOf = (name: string): (Route & { reopensAs?: RouteName }) | undefined =>
  name in routes ? routes[name as RouteName] : undefined;

const helpRoute = 'HelpAndSupportStack';

/** The routes of each stack, in order. */
export const stackRoutes = {
  AppStack: [
    'Home',
    'CompleteFaceRegistration',
    'Leaves',
    'OptionalHoldiday',
    'OptionalLeaveApply',
    'ReApplyOptionalLeave',
    'Tavrel',
    'Selfie',
    'LoginStatus',
    'DateSelection',
    'Roster',
    'ApplyLeaves',
    'LeaveDateSelection',
    'Logs',
    'Payroll',
    'ITDeclaration',
    'CurrentSalaryRate',
    'PayrollDetails',
    'ITComputation',
    'Insurance',
    'InsurancePlanDetails',
    'InsuranceHealthCard',
    'ProofSubmission',
    'ProductInWebview',
    'Setting',
    'TransitionScreen',
    'TavrelScreen',
    'TavrelStatusScreen',
    'OfflineDBScreen',
    'LogsRejectedPage',
    'DocumentCentre',
    'DocumentDetail',
    helpRoute,
  ],
  TeamStack: [
    'Team',
    'RegularisationApprovals',
    'MyTeam',
    'CompleteFaceRegistration',
    'EditSiteOrRole',
    'EmployeeProfile',
    'MyTeamListing',
    'SiteListing',
    'SiteShiftMetricsListing',
    'TeamAttendance',
    'TerminateEmployee',
    'LeaveApproval',
    'HolidaysApproval',
    'SeparationRequests',
    'SeparationRequest',
    'ClearanceForm',
    'Logs',
    'Leaves',
    'ApplyLeaves',
    'LeaveDateSelection',
    'OptionalHoldiday',
    'OptionalLeaveApply',
    'ReApplyOptionalLeave',
    helpRoute,
  ],
  ProfileStack: [
    'Profile',
    'Setting',
    'DocumentCentre',
    'DocumentDetail',
    helpRoute,
    'OfficialDetail',
    'SeparationRequest',
    'Logs',
    'Leaves',
    'ApplyLeaves',
    'LeaveDateSelection',
    'OptionalHoldiday',
    'OptionalLeaveApply',
    'ReApplyOptionalLeave',
    'Roster',
  ],
  HelpAndSupportStack: [
    'HelpAndSupport',
    'HelpCategorySection',
    'HelpCategorySubSection',
    'HelpSubCategoryDetail',
    'YourQuery',
    'QueryDetail',
    'HelpZendeskForm',
    'ApiFailure',
  ],
} as const satisfies Record<string, readonly (RouteName | typeof helpRoute)[]>;

export type StackName = keyof typeof stackRoutes;

/** The route that a stack starts with; the first one unless said. */
export const initialRoutes = {
  AppStack: 'Home',
  TeamStack: 'MyTeam',
  ProfileStack: 'Profile',
  HelpAndSupportStack: 'HelpAndSupport',
} as const satisfies Record<StackName, RouteName>;
