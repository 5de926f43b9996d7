import type { AnyDate, Day } from './time';

export interface Contact {
  uuid: string;
  type: 'MOBILE' | 'EMAIL';
  contact: string;
  source?: string;
  /** Only a primary mobile number is shown and dialled. */
  isPrimary: boolean;
}

export interface Address {
  uuid: string;
  addressLine1: string;
  addressLine2?: string;
  city?: string;
  state?: string | null;
  country?: string;
  pincode?: string;
  addressType?: string;
  source?: string;
}

export interface BankDetails {
  holderName: string;
  accountNumber: string;
  branchName: string;
  bankName: string;
  ifscCode: string;
}

export interface ClearanceFormData {
  /** Spelt so by the service. */
  attencenceAndLeavesApproved: true;
  claimsApproved: true;
  idCardSubmitted: true;
  separationRemarks: string;
  recoveryAmount?: number;
}

export type ResignationStatus = 'PENDING' | 'APPROVED' | 'REJECTED' | 'WITHDRAWN' | 'EXPIRED' | '';

export interface Resignation {
  resignationStatus?: ResignationStatus;
  resignationInitiatedOn?: AnyDate;
  requestedLastWorkingDate?: AnyDate;
  approvedLastWorkingDate?: AnyDate;
  resignationReason?: string;
  /** Somebody else's id when the manager revoked it. */
  resignationWithdrawnBy?: string;
  /** Latest last. */
  resignationHistory?: { resignationStatus: string; resignationUpdatedOn: AnyDate }[];
  resignationMetaData?: { clearanceFormData?: ClearanceFormData };
}

export interface Termination {
  terminationDate?: Day;
  terminatedOn?: string;
  terminationReason?: string;
  terminationType?: 'NOTIFIED_SUPERIORS' | 'ABSCONDED' | 'TERMINATED';
  terminationMetaData?: { terminationClearanceFormData?: ClearanceFormData };
}

export interface EmployeeRecord extends Resignation, Termination {
  /** The employee's id everywhere else. */
  uuid: string;
  _id: string;
  userId?: string;
  empId?: string;
  orgId: string;
  orgName: string;
  source_org_name?: string;
  origin_org_name?: string;
  /** The personnel number, only shown. */
  employeeId: string;
  prmId?: string;
  firstName: string;
  middleName?: string;
  lastName: string;
  nameInLowerCase: string;
  gender: string;
  profilePicUrl?: string;
  deployedTo: { client: number | string; clientName?: string }[];
  /** The manager's id, "" when there is none. */
  reportsTo: string;
  isSuspended?: boolean;
  suspendedFrom?: string;
  suspendedUntil?: string;
  joiningDate?: string;
  contractEndDate?: string;
  defaultLocation: string;
  /** A tag id; in lists and searches the role's name. */
  defaultRole: string;
  tags: string[];
  contacts: Contact[];
  addresses: Address[];
  bankDetails?: BankDetails[];
}

/** A site or a role: its id stands in an employee's `tags`, `defaultLocation` and `defaultRole`. */
export interface Tag {
  uuid: string;
  name: string;
  orgId: string;
  category: 'geographical' | 'functional';
  /** "site", or a kind of role. */
  type: string;
}

/** Whoever applied for a leave, as the attendance service knows them. */
export interface AppliedLeaveUser {
  empId: string;
  firstName: string;
  lastName: string;
}
