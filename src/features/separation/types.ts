import type { Resignation, SeparatingEmployee } from '@/store/types';

/** What an organisation has agreed on for people who leave; an empty one when it can't be read. */
export interface ResignationConfig {
  /** "active" offers a resignation to the employees. */
  status?: string;
  /** In days; the first counts. */
  noticePeriodConfigs?: { noticePeriod?: number }[];
  /** Days before a new request after a refusal or a revocation. */
  coolingPeriod?: number;
  reasonRequired?: boolean;
  resignationReasons?: string[];
}

/** How to reach somebody after their exit. */
export interface ExitContacts {
  phone: string;
  emailID: string;
  address: string;
}

/** An employee who resigns or was terminated. The manager's lists mark a termination by the status "TERMINATED". */
export interface Leaver extends Partial<Omit<SeparatingEmployee, 'resignationStatus'>> {
  resignationStatus?: Resignation['resignationStatus'] | (string & {});
}
