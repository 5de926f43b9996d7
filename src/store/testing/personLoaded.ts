import type { ActionOf } from '../action';
import type { Identity, UserData } from '../types';

const asha: Identity = {
  userId: 'user-asha',
  empId: 'emp-asha',
  orgId: 'org',
  employeeId: '1001',
  firstName: 'Asha',
  nameInLowerCase: 'asha rao',
  email: 'asha@example.invalid',
  mobileNumber: '9000000001',
  defaultRole: 'guard',
  defaultLocation: 'north',
  language: { code: 'en_IN', name: 'English' },
};

type Person = Omit<Partial<UserData>, 'user'> & { user?: Partial<Identity> };

/** For tests: the record of whoever is signed in has arrived. What isn't said of them is Asha's. */
export const personLoaded = ({ user, ...record }: Person): ActionOf<'USER_DATA'> => ({
  type: 'USER_DATA',
  key: 'user',
  payload: { ...record, user: { ...asha, ...user } },
});
