import type { ActionType } from './actionTypes';
import type { FilterCounts, FilterLists } from './slices/filterOptions';
import type { RosterAnswer } from './slices/rosterFilter';
import type {
  ApprovalFilterData,
  CaptureRow,
  ChosenHealthCard,
  Day,
  DaySiteList,
  DeclaredTaxes,
  Draft,
  EditLogPayload,
  EmpDetailData,
  EmployeeRecord,
  EmpProfileDetails,
  FaceRegistration,
  FilterObject,
  HolidayConfig,
  InsurancePlanRecord,
  LanguageOption,
  LaunchStamp,
  LeaveFilterOption,
  LeaveQuota,
  LogsApprovals,
  MarkingImage,
  MarkingSession,
  Metrics,
  MonthSummary,
  OldRegimeEligibility,
  OnboardingFailure,
  OnboardingStatus,
  OrgAppConfig,
  OrgSummary,
  PayrollProfile,
  Payslip,
  Period,
  PreviousLog,
  ProductList,
  RosterSite,
  RosterTenure,
  SalaryRevision,
  SentFilters,
  SeparatingEmployee,
  SeparationCounts,
  Shift,
  Site,
  SiteLogs,
  SiteReports,
  SiteRole,
  TagRecord,
  TagSearchBox,
  TaxDeclarationRecord,
  TeamEmployeeRow,
  TeamShift,
  TeamSite,
  Tenure,
  UserData,
} from './types';

/** What a failed request left behind: as a rule its message, sometimes `true` or the failed answer. */
export type Failure = string | boolean | { status?: number; data?: unknown } | null | undefined;

type FoundSites =
  | { isSearch: false; tempSiteShift: DaySiteList; outSitePageNumber: number; isMoreOtherSite: boolean }
  | { isSearch: true; tempSearchSiteShift: DaySiteList; searchPageNumber: number; isSearchMoreOtherSite: boolean };

type AnsweredFace = Omit<MarkingSession, 'images'> & { index: number };

/** All rows loaded so far, and the number of the last page. */
interface PageOfRows {
  formattedData: TeamEmployeeRow[];
  pageNumber: number;
}

/** A refused log comes with the reason, and with the stored logs that overlap it. */
interface CorrectionAnswer {
  editLogsSuccess: boolean;
  editLogsMessage?: string;
  previousLogs?: PreviousLog[];
  newLog?: EditLogPayload;
}

interface PageOfApprovals {
  approvalLogsObj: LogsApprovals;
  pageNumber: number;
  isMoreLogs: boolean;
  filterObj?: FilterObject;
}

/** Without a message it clears the last failure. */
interface CorrectionFailure {
  errorMsg?: string;
  isServerError: boolean;
}

/**
 * What each kind of action carries from its sender to the slice. Of the others, a kind that begins a load carries its
 * flag, one that fails it the failure, and any other nothing.
 */
interface Payloads {
  // dashboard
  EMP_INFO: { faceReg?: FaceRegistration; profilePicUrl?: string };
  EMP_PIC: string;
  PROFILE_PIC: string;
  REMOVE_PROFILE_PIC: '';
  REMOVE_EMP_PIC: '';
  EMP_SHIFT: FoundSites;
  ROSTER_SHIFT_ASSIGNED: RosterAnswer;
  TOD_TOM: { logs: SiteLogs[]; reports: SiteReports[] };
  IMAGE_LOAD: MarkingSession;
  IMG_SUCCESS: AnsweredFace;
  IMG_ERROR: AnsweredFace;
  SYNCHED: number;
  SYNCHING: boolean;
  SET_LOGIN_TIME: string;
  RESET_DEFAULT_SITE: boolean;
  SEARCH_SITE_SELECTED: boolean;
  MARKED_ATTENDANCE_SITE: { selectedSite: Partial<Site>; roleId: string };
  SCROLL_TO_END: boolean;

  // leaves
  LEAVE_DATA: { empId: string; quota: LeaveQuota };
  LEAVE_CONFIG: { isLeaveMgmtEnabled?: boolean } | undefined;
  /** Only whether it was accepted counts, as for a cancelled one. */
  LEAVE_APPLY_DATA: unknown;
  LEAVE_CANCEL_DATA: unknown;
  PENDING_LEAVE_COUNT_DATA: number;
  PENDING_HOLIDAY_COUNT_DATA: number;
  EMP_LEAVE_DETAIL_DATA: EmpDetailData;
  LEAVE_FILTER_COUNT_DATA: FilterCounts;
  LEAVE_FILTER_DATA: FilterLists<LeaveFilterOption>;
  LEAVE_FILTER_SEARCH_DATA: { type: LeaveFilterOption['type']; data: LeaveFilterOption[] };
  EMP_SITE_LIST_DATA: { empId: string; sites: Site[] };

  // logs
  /** Whose they are; "" for the signed-in person's own. */
  LOGS_OWNER: string;
  LOGS: SiteLogs[];
  SET_LOGS_STATE: Period | undefined;
  EDIT_LOGS_SUCCESS: CorrectionAnswer;
  CREATE_LOGS_ERR: CorrectionFailure;
  DELETE_LOGS_ERR: CorrectionFailure;
  /** False clears the last outcome. */
  CANCEL_LOG_REQUEST_SUCCESS: boolean;
  CANCEL_LOG_REQUEST_ERR: CorrectionFailure;
  LOGS_APPROVALS_DATA: PageOfApprovals;
  SET_APPROVAL_FILTER_DATA: ApprovalFilterData;
  SET_FILTER_OBJECT: FilterObject;
  SET_FILTERS_PAYLOAD: SentFilters;
  APPROVE_REJECT_LOGS_SUCCESS: boolean;
  /** The request's id, as the next two. */
  HIDE_APPROVAL: string;
  SHOW_APPROVAL: string;
  REMOVE_APPROVAL: string;
  /** Stored pictures by employee; null when they are deleted. */
  EMP_FACE_REG_PIC: Record<string, string> | null;
  EMP_ATTENDANCE_SUMMARY_DATA: MonthSummary;

  // payroll
  PAYROLL_PAYSLIP: Payslip;
  PAYROLL_PROFILE: { payrollProfile: PayrollProfile; salaryRate: SalaryRevision };
  PAYROLL_IT_DECLARATION: TaxDeclarationRecord;
  /** True after a save. False a little later, when the notice of it goes. */
  PAYROLL_SET_TAX_DECLARATION_SUCCESS: boolean;
  PAYROLL_ELIGIBILITY_DATA: OldRegimeEligibility;
  UPDATE_TAX_DECLARATION_STATE: Draft;
  ENABLE_TAX_DECLARATION_SAVE_BUTTON: boolean;
  SELECT_REGIME: unknown;
  SELECT_REGIME_ERROR: string;
  UPDATE_REGIME: unknown;
  DECLARED_TAX_PULL_TO_REFRESH: boolean;
  DECLARED_TAX_LOADING: boolean;
  DECLARED_TAX: DeclaredTaxes;
  DECLARED_TAX_ERROR: string;

  // user
  USER_DATA: Partial<UserData>;
  EMPLOYEE_SELF_DATA: EmployeeRecord;
  ORG_INFO: OrgSummary | undefined;
  VALID_TIME_DATA: { isValid: boolean; message: string };
  ORG_CONFIG_DATA: OrgAppConfig;
  PRODUCT_CONFIG_DATA: { productList?: ProductList };
  PREFERED_LANGUAGE_DATA: LanguageOption[];
  /** Only whether it was accepted counts. */
  CHANGE_PREFERED_LANGUAGE_DATA: unknown;
  USER_ONBOARDING_STATUS: OnboardingStatus;
  USER_ONBOARDING_STATUS_ERROR: OnboardingFailure | undefined;
  EMPLOYEE_PROFILE: PayrollProfile;
  EMPLOYEE_PROFILE_ERROR: string;
  /** The key names the stamp. */
  SET_HOME_LAUNCH_TIMESTAMP: LaunchStamp;
  CLEVER_TAP_ATTRIBUTES: Record<string, unknown>;
  /** One of the theme's `STATUS_BAR_COLORS`. */
  SET_STATUSBAR_COLOR: readonly string[];
  SET_BOTTOM_TAB_BAR_VISIBLE: boolean;
  UPDATE_NOTIFICATION_COUNT: number;
  SET_HOME_PAGE_LOADER: boolean;
  SET_DEEPLINK_TRIGGERED: boolean;

  // roster
  ROSTER_DATA: RosterSite[];

  // team
  EMP_COUNT_DATA: number;
  EMP_LIST_DATA: TeamEmployeeRow[];
  REPORTEES_LIST_DATA: TeamEmployeeRow[];
  /** By employee. */
  REPORTEES_COUNT_DATA: Partial<Record<string, number>>;
  EMP_SEARCH_COUNT_DATA: number;
  EMP_SEARCH_LIST_DATA: PageOfRows;
  SITE_COUNT_DATA: number;
  SITE_LIST_DATA: { siteList: TeamSite[]; pageNumber: number; isMoreSites: boolean };
  SEARCH_SITE_LIST_DATA: { searchedSiteList: TeamSite[] };
  PERMITTED_SITES_ROLES: { permittedSites: string[]; permittedFunctions: string[] };
  SHIFT_LIST_DATA: { shiftList: TeamShift[] };
  EMP_DETAILS_DATA: { formattedData: EmpProfileDetails };
  EMP_TAVREL_METRICS_DATA: Metrics;
  EMP_TAVREL_LIST_DATA: PageOfRows;
  EMP_TAVREL_SEARCH_LIST_DATA: PageOfRows;
  FACE_REG_PENDING_COUNT_DATA: number;
  FACE_REG_SMS_ALTER_DATA: boolean;
  /** The time, as ISO text. */
  REGISTER_EMP_FACE_SUCCESS: string;
  FILTER_COUNT_DATA: FilterCounts;
  FILTER_LIST_DATA: FilterLists<TagRecord>;
  FILTER_SEARCH_LIST_DATA: { type: TagSearchBox; data: TagRecord[] };
  SEPARATION_REQUEST_COUNT_DATA: SeparationCounts;
  SEPARATION_REQUEST_LIST_DATA: Record<'pendingRequest' | 'approvedRequest' | 'withdrawnRequest', SeparatingEmployee[]>;
  /** None empties the strip. */
  TEAM_DATE_ARRAY: Day[];

  // insurance
  INSURANCE_LIST_LOADING: boolean;
  INSURANCE_LIST_DATA: InsurancePlanRecord[];
  INSURANCE_LIST_ERROR: string | true;
  INSURANCE_PLAN_DETAILS_LOADING: boolean;
  INSURANCE_PLAN_DETAILS_LOADING_PULL_TO_REFRESH: boolean;
  INSURANCE_PLAN_DETAILS: InsurancePlanRecord;
  INSURANCE_PLAN_DETAILS_ERROR: string | true;
  INSURANCE_HEALTH_CARD_DETAILS_LOADING_PULL_TO_REFRESH: boolean;
  INSURANCE_HEALTH_CARD_DETAILS: ChosenHealthCard;
  INSURANCE_HEALTH_CARD_DETAILS_ERROR: string | true;

  // holidays
  UPDATE_HOLIDAY_PAGE: Required<HolidayConfig>;

  // timer
  /** In seconds. */
  TIME_BOUND_FOR_MARK_ATTENDANCE: number;

  // tavrelrvReducer
  UPDATE_TAVREL_DATA: { siteArray: Site[]; shiftArray: Shift[]; roleArray: SiteRole[] };
  UPDATE_OFFLINE_DATA: CaptureRow[];
  UPDATE_DB_DATA_LOGS: CaptureRow[];
  DATA_SYNC_IN_PROCESS: 'LOADING' | 'DONE';
}

/** What some kinds carry beside their payload. */
export interface Besides {
  /** What became of the picture at the payload's `index`. */
  IMG_SUCCESS: { imgData: MarkingImage };
  IMG_ERROR: { imgData: MarkingImage };
  LOGS_OWNER: { tenure: Tenure };
  LOGS: { tenure: Tenure };
  SET_LOGS_STATE: { tenure: Tenure };
  ROSTER_DATA: { tenure: RosterTenure };
  USER_ERROR: { disable?: boolean };
}

export type PayloadOf<Kind extends ActionType> = Kind extends keyof Payloads
  ? Payloads[Kind]
  : Kind extends `${string}_${'LOAD' | 'LOADING' | 'LAOD'}`
    ? boolean | undefined
    : Kind extends `${string}_${'ERROR' | 'ERR'}`
      ? Failure
      : undefined;
