import type { EmployeeRecord, Tag } from './employee';
import type { ClockTime } from './time';

/** A site or a role, "" for whatever the service left out. */
export type TagRecord = Record<keyof Tag, string>;

/** A row of every list of team members. */
export interface TeamEmployeeRow {
  empId: string;
  nameInLowerCase: string;
  roleName: string;
  /** The personnel number. */
  employeeId?: string;
  /** The primary mobile number, else "". */
  contactNumber: string;
  /** The registered face's path: "" without one, nothing when the service could not say. */
  empFace?: string;
  reportsTo?: string;
  isSuspended: boolean;
  suspendedFrom: string;
  suspendedUntil: string;
}

/** An employee as the profile and the pages opened from it show them. */
export interface EmpProfileDetails {
  empId: string;
  nameInLowerCase: string;
  employeeId: string;
  contactNumber: string;
  /** As in a row. */
  empFace?: string;
  defaultLocation: Partial<TagRecord>;
  defaultRole: Partial<TagRecord>;
  otherSite: TagRecord[];
  otherRole: TagRecord[];
  /** The sites and roles could not be read: what stands above says nothing about them. */
  areTagsUnknown?: boolean;
  orgId: string;
  orgName: string;
  origin_org_name: string;
  source_org_name: string;
  terminationDate: string;
  terminationReason: string;
  terminationType: string;
  terminatedOn: string;
  resignationStatus: string;
  /** Only when asked for. */
  reporteesCount?: number;
}

/** A person who resigned or was terminated. */
export interface SeparatingEmployee extends Omit<EmployeeRecord, 'resignationStatus'> {
  resignationStatus: string;
  defaultRoleName: string;
}

export interface TeamSite {
  siteId: string;
  siteName: string;
  totalShift?: number;
}

export interface TeamShift {
  _id: string;
  siteId: string;
  shiftName: string;
  startTime?: ClockTime;
  endTime?: ClockTime;
  isActiveShift?: boolean;
}

/** How many people of a site or shift were there on a day, late, absent and so on, by the name of the figure. */
export type Metrics = Partial<Record<string, number>>;

/** How many of a manager's people are leaving. */
export interface SeparationCounts {
  PENDING?: number;
  APPROVED?: number;
  /** Whom the manager has terminated. */
  TERMINATED?: number;
}

/** Under which a search for sites or roles keeps what it has found: the last two are the boxes of the editor. */
export type TagSearchBox = 'site' | 'role' | 'default' | 'others';
