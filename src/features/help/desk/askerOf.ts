import type { UserData } from '@/store/types';
import type { Asker } from './newTicket';

/** Who asks the help desk, as the user record has it. */
export const askerOf = ({ firstName = '', lastName, orgName = '', orgId = '', user }: Partial<UserData>): Asker => ({
  name: lastName ? `${firstName} ${lastName}` : firstName,
  email: user?.email ?? '',
  company: orgName,
  phoneNumber: String(user?.mobileNumber ?? ''),
  employeeCode: user?.empId ?? '',
  orgId,
});
