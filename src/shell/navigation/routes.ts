/*
 * Describes in one table which screen each route name opens, in which stacks it lies and how it
 * behaves there: its colours, the tab bar, its place in an address and what a reload opens
 * instead. The types tie the table to the screens and to the declared parameters, so a forgotten
 * row or fallback fails to compile. The lists of the stacks are derived from the rows, and other
 * modules ask for a single row through `routeOf`.
 */
import type { STATUS_BAR_COLORS } from '@/ui/theme';
import type { ScreenName } from './screens';

/**
 * `HelpAndSupportStack` is also used as a route name, since the other three stacks contain it as a
 * page.
 */
export type StackName = 'AppStack' | 'TeamStack' | 'ProfileStack' | 'HelpAndSupportStack';

interface Route {
  /**
   * Need not equal the route's name, and routes can share one: `HelpCategorySection` and
   * `HelpCategorySubSection` show the same screen.
   */
  screen: ScreenName;
  /** The tabs in which it opens. The help pages have a stack of their own, which lies in each of them. */
  stacks: readonly [StackName, ...StackName[]];
  /** PRIMARY unless said. */
  statusBar?: keyof typeof STATUS_BAR_COLORS;
  /** Inside the tab "Home". */
  hidesTabBar?: true;
  /** Coming back from it inside the tab "Home", the home page loads again. */
  reloadsHome?: true;
  /** The parameter that tells pages of the route apart. It's the only one that stands in the address. */
  inAddress?: AddressPart;
}

/**
 * Translates one parameter between its value in the app and its text in the address.
 */
interface AddressPart {
  name: string;
  /** What its text can be, as a regular expression. */
  pattern: string;
  read(text: string): unknown;
  /** Gives nothing for a value that needs no place in the address. */
  write(value: unknown): string | undefined;
}

/**
 * A flag that stands in the address as a word or not at all. `write(false)` gives nothing, so
 * `read` has only the true case to answer.
 */
const withoutFace: AddressPart = {
  name: 'isFacePending',
  pattern: 'isFacePending',
  read: () => true,
  write: (value) => (value ? 'isFacePending' : undefined),
};

/**
 * The address keeps only the year's `value`. Reading "2024-2025" gives that text as the label too,
 * so a label that differed from the value isn't restored. Without a year, `write` gives nothing.
 */
const financialYear: AddressPart = {
  name: 'selectedFinancialYear',
  pattern: '\\d{4}-\\d{4}',
  read: (value) => ({ label: value, value }),
  write: (year) => (year as { value: string } | undefined)?.value,
};

/**
 * The three start routes take no parameters. Listing them here makes the table need a row for them
 * as well.
 */
type Screens = ReactNavigation.ScreenParams & { Home: undefined; MyTeam: undefined; Profile: undefined };

/**
 * The names of the routes that open without parameters. The mapped type turns the others into
 * `never`, which vanishes from the union made by the index at the end. As a fallback must be one
 * of these, it never needs a fallback itself.
 */
type OpensWithoutParams = { [Name in keyof Screens]: undefined extends Screens[Name] ? Name : never }[keyof Screens];

/** A reload brings no parameters. A route that needs them names the one that opens instead. */
type Reopening<Params> = undefined extends Params ? { reopensAs?: never } : { reopensAs: OpensWithoutParams };

/**
 * Each name in `Screens` must have a row. `ApplyLeaves`, for example, has required parameters, so
 * it must name a fallback, here `Leaves`; a route whose parameters are optional may not name one.
 */
type Routes = { [Name in keyof Screens]: Route & Reopening<Screens[Name]> };

/**
 * `as const` keeps the names literal; as plain strings they wouldn't fit `StackName` in the rows.
 */
const [home, team, profile, help] = ['AppStack', 'TeamStack', 'ProfileStack', 'HelpAndSupportStack'] as const;

/** Every route below the tabs. Screens open one another by these names. */
export const routes = {
  Home: { screen: 'Home', stacks: [home] },
  CompleteFaceRegistration: {
    screen: 'CompleteFaceRegistration',
    stacks: [home, team],
    statusBar: 'WHITE',
    hidesTabBar: true,
    reloadsHome: true,
  },
  Leaves: { screen: 'Leaves', stacks: [home, team, profile] },
  OptionalHoldiday: { screen: 'OptionalHoliday', stacks: [home, team, profile], hidesTabBar: true },
  OptionalLeaveApply: {
    screen: 'ApplyOptionalLeave',
    stacks: [home, team, profile],
    hidesTabBar: true,
    reopensAs: 'OptionalHoldiday',
  },
  ReApplyOptionalLeave: {
    screen: 'ReApplyOptionalLeave',
    stacks: [home, team, profile],
    hidesTabBar: true,
    reopensAs: 'OptionalHoldiday',
  },
  Tavrel: { screen: 'Tavrel', stacks: [home], reloadsHome: true },
  Selfie: { screen: 'TakeSelfie', stacks: [home] },
  LoginStatus: { screen: 'LoginStatus', stacks: [home] },
  DateSelection: { screen: 'DateSelection', stacks: [home] },
  Roster: { screen: 'Roster', stacks: [home, profile] },
  ApplyLeaves: { screen: 'ApplyLeaves', stacks: [home, team, profile], reopensAs: 'Leaves' },
  LeaveDateSelection: { screen: 'LeaveDateSelection', stacks: [home, team, profile], reopensAs: 'Leaves' },
  Logs: { screen: 'Logs', stacks: [home, team, profile], reloadsHome: true },
  Payroll: { screen: 'Payroll', stacks: [home] },
  ITDeclaration: { screen: 'ITDeclaration', stacks: [home], inAddress: financialYear },
  CurrentSalaryRate: { screen: 'SalaryInfo', stacks: [home] },
  PayrollDetails: { screen: 'PayrollDetails', stacks: [home] },
  ITComputation: { screen: 'ITComputation', stacks: [home] },
  Insurance: { screen: 'InsuranceList', stacks: [home] },
  InsurancePlanDetails: { screen: 'InsurancePlanDetails', stacks: [home], reopensAs: 'Insurance' },
  InsuranceHealthCard: { screen: 'InsuranceHealthCard', stacks: [home] },
  ProofSubmission: { screen: 'ProofSubmission', stacks: [home], inAddress: financialYear, reopensAs: 'ITDeclaration' },
  ProductInWebview: { screen: 'ProductInWebview', stacks: [home] },
  Setting: { screen: 'Setting', stacks: [home, profile], hidesTabBar: true },
  TransitionScreen: { screen: 'TransitionScreen', stacks: [home], statusBar: 'WHITE', hidesTabBar: true, reloadsHome: true },
  TavrelScreen: { screen: 'TavrelScreen', stacks: [home], statusBar: 'LIGHT_GREEN', hidesTabBar: true },
  TavrelStatusScreen: { screen: 'TavrelStatusScreen', stacks: [home], hidesTabBar: true, reopensAs: 'TransitionScreen' },
  OfflineDBScreen: { screen: 'OfflineDBScreen', stacks: [home], statusBar: 'WHITE', hidesTabBar: true },
  LogsRejectedPage: { screen: 'LogsRejectedPage', stacks: [home], statusBar: 'WHITE', hidesTabBar: true },
  DocumentCentre: { screen: 'DocumentCentrePage', stacks: [home, profile], statusBar: 'GRADIENT_PINK' },
  DocumentDetail: { screen: 'DetailPage', stacks: [home, profile], statusBar: 'GRADIENT_PINK', reopensAs: 'DocumentCentre' },

  Team: { screen: 'Team', stacks: [team] },
  RegularisationApprovals: { screen: 'RegularisationApprovals', stacks: [team] },
  MyTeam: { screen: 'MyTeam', stacks: [team], statusBar: 'SKY_BLUE_FADED' },
  EditSiteOrRole: { screen: 'EditSiteOrRole', stacks: [team], statusBar: 'WHITE', reopensAs: 'MyTeam' },
  EmployeeProfile: { screen: 'EmployeeProfile', stacks: [team], statusBar: 'WHITE', reopensAs: 'MyTeam' },
  MyTeamListing: { screen: 'MyTeamListing', stacks: [team], statusBar: 'WHITE', inAddress: withoutFace },
  SiteListing: { screen: 'SiteListing', stacks: [team], statusBar: 'WHITE' },
  SiteShiftMetricsListing: { screen: 'SiteShiftMetricsListing', stacks: [team], statusBar: 'WHITE', reopensAs: 'MyTeam' },
  TeamAttendance: { screen: 'TeamAttendance', stacks: [team], statusBar: 'WHITE', reopensAs: 'MyTeam' },
  TerminateEmployee: { screen: 'TerminateEmployee', stacks: [team], statusBar: 'WHITE', reopensAs: 'MyTeam' },
  LeaveApproval: { screen: 'LeaveApproval', stacks: [team], statusBar: 'WHITE' },
  HolidaysApproval: { screen: 'HolidaysApproval', stacks: [team], statusBar: 'WHITE' },
  SeparationRequests: { screen: 'SeparationRequests', stacks: [team], statusBar: 'WHITE' },
  SeparationRequest: { screen: 'SeparationRequestPage', stacks: [team, profile], statusBar: 'WHITE' },
  ClearanceForm: { screen: 'ClearanceFormPage', stacks: [team], statusBar: 'WHITE', reopensAs: 'SeparationRequests' },

  Profile: { screen: 'ProfileWrapper', stacks: [profile], statusBar: 'WHITE' },
  OfficialDetail: { screen: 'OfficialDetailPage', stacks: [profile], statusBar: 'WHITE' },

  HelpAndSupport: { screen: 'HelpAndSupport', stacks: [help], statusBar: 'WHITE' },
  HelpCategorySection: { screen: 'HelpCategorySection', stacks: [help], statusBar: 'WHITE', reopensAs: 'HelpAndSupport' },
  HelpCategorySubSection: { screen: 'HelpCategorySection', stacks: [help], statusBar: 'WHITE', reopensAs: 'HelpAndSupport' },
  HelpSubCategoryDetail: { screen: 'HelpSubCategoryDetail', stacks: [help], statusBar: 'WHITE', reopensAs: 'HelpAndSupport' },
  YourQuery: { screen: 'YourQuery', stacks: [help], statusBar: 'WHITE' },
  QueryDetail: { screen: 'QueryDetailPage', stacks: [help], statusBar: 'WHITE', reopensAs: 'YourQuery' },
  HelpZendeskForm: { screen: 'HelpZendeskForm', stacks: [help], statusBar: 'WHITE', reopensAs: 'HelpAndSupport' },
  ApiFailure: { screen: 'ApiFailureScreen', stacks: [help], statusBar: 'WHITE' },
} as const satisfies Routes;

/**
 * Taken from the rows, so `HelpAndSupportStack` isn't among the names: it is a stack and has no
 * row.
 */
export type RouteName = keyof typeof routes;

/**
 * Takes any string, so callers can ask about a part of an address or a tab:
 * `routeOf('Notifications')` is undefined. The declared type widens the exact row to `Route`,
 * which lets callers read optional fields that a given row leaves out.
 */
export const routeOf = (name: string): (Route & { reopensAs?: RouteName }) | undefined =>
  name in routes ? routes[name as RouteName] : undefined;

/**
 * Keeps the order of the table. A route with several stacks is found for each of them, as `Roster`
 * is for home and profile.
 */
const routesIn = (stack: StackName) =>
  (Object.keys(routes) as RouteName[]).filter((name) => routeOf(name)?.stacks.includes(stack));

/**
 * Each tab's stack gets the help stack as one more route, so help opens inside the tab. The help
 * stack's own list leaves it out, or it would contain itself. The order doesn't decide where a
 * stack starts: the team's list begins with `CompleteFaceRegistration`, while `initialRoutes`
 * names `MyTeam`.
 */
export const stackRoutes = {
  AppStack: [...routesIn(home), help],
  TeamStack: [...routesIn(team), help],
  ProfileStack: [...routesIn(profile), help],
  HelpAndSupportStack: routesIn(help),
} satisfies Record<StackName, unknown>;

/** The route that a stack starts with. */
export const initialRoutes = {
  AppStack: 'Home',
  TeamStack: 'MyTeam',
  ProfileStack: 'Profile',
  HelpAndSupportStack: 'HelpAndSupport',
} as const satisfies Record<StackName, RouteName>;
