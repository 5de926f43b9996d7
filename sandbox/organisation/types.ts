import type { Day } from './days';

export interface Contact {
  uuid: string;
  type: 'MOBILE' | 'EMAIL';
  contact: string;
  source?: string;
  isPrimary: boolean;
}

export interface Address {
  uuid: string;
  addressLine1: string;
  city?: string;
  state?: string | null;
  country?: string;
  pincode?: string;
  addressType?: string;
  source?: string;
}

export type ResignationStatus = 'PENDING' | 'APPROVED' | 'REJECTED' | 'WITHDRAWN' | 'EXPIRED' | '';

/** An employee record as it is kept: dates are plain days, `defaultRole` is the role's id. */
export interface Employee {
  uuid: string;
  _id: string;
  userId: string;
  empId: string;
  orgId: string;
  orgName: string;
  employeeId: string;
  firstName: string;
  lastName: string;
  nameInLowerCase: string;
  gender: string;
  profilePicUrl?: string;
  deployedTo: { client: number; clientName: string }[];
  reportsTo: string;
  isSuspended: boolean;
  joiningDate: Day;
  contractEndDate: Day;
  defaultLocation: string;
  defaultRole: string;
  tags: string[];
  contacts: Contact[];
  addresses: Address[];
  bankDetails: { holderName: string; accountNumber: string; branchName: string; bankName: string; ifscCode: string }[];
  resignationStatus?: ResignationStatus;
  resignationInitiatedOn?: Day;
  requestedLastWorkingDate?: Day;
  approvedLastWorkingDate?: Day;
  resignationReason?: string;
  resignationWithdrawnBy?: string;
  resignationHistory?: { resignationStatus: ResignationStatus; resignationUpdatedOn: Day }[];
  terminationDate?: Day;
  terminatedOn?: string;
  terminatedBy?: string;
  terminationReason?: string;
  terminationType?: 'NOTIFIED_SUPERIORS' | 'ABSCONDED' | 'TERMINATED';
}

export interface Language {
  code: string;
  name: string;
}
