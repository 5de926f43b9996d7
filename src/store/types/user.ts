import type { EmployeeRecord } from './employee';

/** Right ("MODULE:ACTION") → client or organisation id → whether it is granted. */
export type Permissions = Record<string, Record<string, unknown> | undefined>;

export interface Identity {
  userId: string;
  empId: string;
  orgId: string;
  /** The personnel number, only shown. */
  employeeId: string;
  firstName: string;
  middleName?: string;
  lastName?: string;
  nameInLowerCase: string;
  email: string;
  mobileNumber: string;
  defaultRole: string;
  defaultLocation: string;
  language: { code: string; name: string };
}

export interface IdentityReply {
  user: Identity;
  permissions: Permissions;
  policies?: Record<string, unknown>;
}

export interface CustomisationData {
  orgCustomizations?: { isMandateModule: boolean; moduleType: string; moduleId: string | number };
  /** The file could not be read. */
  error?: true;
}

export interface FaceRegistration {
  /** Path of the registered face; empty or absent while there is none. */
  faceUrl?: string;
}

/** The signed-in person: own employee record, identity, and what the app adds. */
export interface UserData extends EmployeeRecord, IdentityReply {
  customisationData: CustomisationData;
  faceReg: FaceRegistration;
}

export interface LanguageOption {
  /** Such as "en_IN". */
  value: string;
  label: string;
}

export interface OnboardingStatus {
  /** The module that was asked about. */
  moduleId?: string | number;
  distributionId?: string | number;
  status?: string;
  multiLingual?: boolean;
  languageSelected?: unknown;
}

export interface OnboardingFailure {
  /** The service gave no answer, or none that says anything about the module. */
  isUnanswered?: boolean;
  /** There is a network, and the service fails. */
  isServiceDown?: boolean;
}

/** When the app was started or signed in to; "" once the home screen has told how long it took to show. */
export type LaunchStamp = Date | '';
