import type { LogRole, Proposal, Role, ShiftTimes, WorkedTimes } from './logs';
import type { Day, UtcText } from './time';

/** Whose request it is: the employee's for the own log, or a supervisor's for a team member's. */
export type RegularisationType = 'employeeRegularisation' | 'supervisorRegularisation';

/** A request that waits for a decision, as the service sends it. Its times are the stored ones; of a new log those asked for. */
export interface ApprovalRecord extends LogRole, Partial<WorkedTimes> {
  _id: string;
  empId?: string;
  /** The personnel number. */
  employeeId?: string;
  nameInLowerCase?: string;
  contacts?: { type?: string; isPrimary?: boolean; contact?: string }[];
  employeeDetails?: { defaultSiteName?: string; regFaceUrl?: string }[];
  action?: 'CREATE' | 'UPDATE' | 'DELETE';
  regularisationReason?: string;
  othersRemark?: string;
  modifiedOn?: UtcText;
  siteName?: string;
  shiftDetails?: ShiftTimes;
  defaultRole?: string;
  defaultRoleName?: string;
  functionId?: string;
  functionName?: string;
  regularisation?: Partial<Proposal> & { regualrisedshiftDetails?: ShiftTimes };
  escalatedByName?: string;
  escalateComment?: string;
  vendorName?: string;
  /** The organisation that the employee comes from. */
  origin_org_name?: string;
}

export interface ApprovalsPage {
  /** Over all pages. */
  totalCount?: number;
  logs?: Record<Day, ApprovalRecord[] | undefined>;
}

/** One side of a request. */
export interface ApprovalLog extends ShiftTimes, WorkedTimes, Required<Role> {}

export interface ApprovalLogItem {
  logId: string;
  /** Its decision says so too. */
  regularisationType: RegularisationType;
  /** Its name. */
  defaultRole: string;
  empId: string;
  employeeId: string;
  empName: string;
  action?: ApprovalRecord['action'];
  contactNumber: string;
  defaultSiteName: string;
  siteName?: string;
  regularisationReason?: string;
  /** When the request was made or last changed. */
  changedOn?: UtcText;
  daysPending: number;
  escalatedByName: string;
  escalateComment: string;
  vendorName: string;
  subVendorName: string;
  date: Day;
  /** Missing for a new log. */
  oldLog?: ApprovalLog;
  /** Missing for a deletion. */
  regularisedLog?: ApprovalLog;
  index: string;
  othersRemark: string;
}

export interface ApprovalSection {
  regualrisedDate: Day;
  data: ApprovalLogItem[];
}

/** What the slice holds as `logsApprovals`. */
export interface LogsApprovals {
  logs?: ApprovalSection[];
  totalCount?: number;
}

export interface FilterEntry {
  id: string;
  name: string;
  /** Of a site: how many requests wait there. */
  count?: number;
  /** Of a sub-vendor. */
  vendorName?: string;
  vendorId?: string;
}

export interface SubVendor {
  subVendorName: string;
  vendorName: string;
  vendorId: string;
}

/** What the requests of one kind can be filtered by, as the service sends it; its keys are ids. */
export interface ApprovalFilterData {
  roleFilters?: Record<string, string>;
  siteFilters?: Record<string, string>;
  vendorFilters?: Record<string, string>;
  subVendorFilters?: Record<string, SubVendor>;
  siteCountResult?: Record<string, number>;
}

export type ApprovalFilterType = 'REQUEST_BY' | 'LOCATION' | 'FUNCTION_ROLE' | 'VENDOR' | 'SUB_VENDOR';

/** What is chosen of each group; one of "REQUEST_BY" always is. */
export type FilterObject = Partial<Record<ApprovalFilterType, FilterEntry[]>>;

/** The same as the requests send it. */
export interface SentFilters {
  locations?: string[];
  siteNames?: string[];
  functions?: string[];
  vendor?: { orgId: string };
  subVendor?: { orgId: string }[];
}
