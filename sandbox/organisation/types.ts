/*
 * Describes the stored employee and a language, reusing the app's own types for contacts,
 * addresses, bank details, resignations and terminations, so a change to those reaches the
 * sandbox's records too.
 */
import type { Address, BankDetails, Contact, Resignation, ResignationStatus, Termination } from '../../src/store/types/employee';
import type { Day } from './days';

/** An employee record as it is kept: dates are plain days, `defaultRole` is the role's id. */
export interface Employee {
  /**
   * The sign-in page cuts off the first four characters to find the person's entry, so "emp-asha"
   * leads to "asha".
   */
  uuid: string;
  _id: string;
  userId: string;
  empId: string;
  orgId: string;
  orgName: string;
  employeeId: string;
  prmId?: string;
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
  bankDetails: BankDetails[];
  /**
   * The type doesn't tie the resignation fields together: each can be absent while others are set,
   * so check the one you read.
   */
  resignationStatus?: ResignationStatus;
  resignationInitiatedOn?: Day;
  requestedLastWorkingDate?: Day;
  approvedLastWorkingDate?: Day;
  resignationReason?: string;
  resignationWithdrawnBy?: string;
  resignationHistory?: { resignationStatus: ResignationStatus; resignationUpdatedOn: Day }[];
  resignationMetaData?: Resignation['resignationMetaData'];
  terminationDate?: Day;
  /**
   * Typed as text, unlike `terminationDate`, so don't count on it being a plain day.
   */
  terminatedOn?: string;
  terminatedBy?: string;
  terminationReason?: string;
  terminationType?: Termination['terminationType'];
  terminationMetaData?: Termination['terminationMetaData'];
}

export interface Language {
  code: string;
  name: string;
}
