import type { ClockTime, Contact, EmployeeRecord, Tag } from '@/store/types';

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

/** A record of the employee service's lists, or of the attendance service's. */
export interface ListedEmployee extends Partial<Omit<EmployeeRecord, 'contacts'>> {
  contacts?: Partial<Contact>[];
  /** The role's name; the employee service has it in `defaultRole`. */
  defaultRoleName?: string;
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
  /** Ids of tags that the look-up left out. Nobody sees them, so a save keeps them. */
  unnamedTags: string[];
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

/** What a list of members is filtered by. */
export interface TeamFilterSelection {
  site: TagRecord[];
  role: TagRecord[];
}

/** Ids of the sites and roles to which a list is narrowed. */
export interface FilterTags {
  site?: readonly string[];
  role?: readonly string[];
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

/** What the page of figures is opened with: a site, or a shift with the name of its site. */
export interface SiteOrShift extends TeamSite, Partial<TeamShift> {
  siteId: string;
}
