import type { EmpProfileDetails, SeparatingEmployee } from '@/store/types';

/** What the page needs to know of the employee. */
interface Leaver {
  empId: string;
  /** The default site's id, or "". */
  location: string;
  terminationDate: string;
  terminationReason: string;
  terminationType: string;
  resignationStatus: string;
}

/** From a profile. */
export const leaverOf = ({ defaultLocation, ...employee }: EmpProfileDetails): Leaver => ({
  ...employee,
  location: defaultLocation.uuid ?? '',
});

/** From the lists of separations, whose records are the service's own. */
export const listedLeaver = (employee: SeparatingEmployee): Leaver => ({
  empId: employee.uuid,
  location: employee.defaultLocation ?? '',
  terminationDate: employee.terminationDate ?? '',
  terminationReason: employee.terminationReason ?? '',
  terminationType: employee.terminationType ?? '',
  resignationStatus: employee.resignationStatus,
});

type TerminationFields = 'terminationDate' | 'terminationReason' | 'terminationType';

export const isTerminated = ({ terminationDate, terminationReason, terminationType }: Partial<Pick<Leaver, TerminationFields>>) =>
  !!terminationDate && !!terminationReason && !!terminationType;
