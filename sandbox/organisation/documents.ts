/*
 * Puts together an employee's documents from the joining date and the current day. The offer
 * letter and the certificate are dated to the day of joining, the payslips to the ends of the last
 * two months.
 */
import type { EmployeeDocument } from '../../src/features/documents/types';
import { addDays, timeOn, type Day } from './days';
import type { Employee } from './types';

/** The last day of the month so many months ago. */
const monthEnd = (today: Day, months: number): Day =>
  months === 0 ? today : addDays(`${monthEnd(today, months - 1).slice(0, 7)}-01`, -1);

function payslip(documentId: string, day: Day): EmployeeDocument {
  // Read and written in UTC, so that the zone of the process can't move the day into another
  // month.
  const [month, year] = new Date(day).toLocaleDateString('en-GB', { month: 'long', year: 'numeric', timeZone: 'UTC' }).split(' ');
  return {
    documentId,
    name: `Salary: Payslip ${month}: Payslip ${month} ${year}`,
    category: 'SALARY',
    documentType: 'PDF',
    updatedTimeStamp: new Date(timeOn(day, 12)).toISOString(),
  };
}

/** Payslips only for the months since the person came. */
export function documentsOf({ joiningDate }: Employee, today: Day): EmployeeDocument[] {
  // On 2027-03-15 these are 2027-02-28 and 2027-01-31. Somebody who joined on 2027-02-10 gets only
  // the first, as doc-2.
  const months = [1, 2].map((ago) => monthEnd(today, ago));
  const received = new Date(timeOn(joiningDate, 10)).toISOString();
  return [
    {
      documentId: 'doc-1',
      name: 'Onboarding: Offer letter: Offer letter',
      category: 'ONBOARDING',
      documentType: 'DOC',
      updatedTimeStamp: received,
    },
    ...months.flatMap((day, index) => (day > joiningDate ? [payslip(`doc-${index + 2}`, day)] : [])),
    {
      documentId: 'doc-4',
      name: 'Certificates: Safety course: Safety course',
      category: 'CERTIFICATES',
      documentType: 'PDF',
      updatedTimeStamp: received,
    },
  ];
}
