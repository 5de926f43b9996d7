import { useEffect, useEffectEvent } from 'react';
import { getSiteDetails } from '@/features/attendance';
import { today } from '@/services/dates';
import { useAppDispatch, useAppSelector } from '@/store';
import { useIsLoading } from '@/store/selectors';
import { useFields } from '@/ui/kit/page/useFields';
import { askerOf } from '../desk/askerOf';
import { isAttendance, typedFields, type QueryValues } from './fields';

/** The sites for a question about attendance. Sites that other screens have loaded aren't loaded again. */
function useSites(isWanted: boolean) {
  const dispatch = useAppDispatch();
  const sites = useAppSelector(({ dashboard }) => dashboard.siteShift.data);
  const isLoading = useIsLoading('dashboard', 'shift');
  const ask = useEffectEvent(() => {
    const day = today();
    if (!sites?.length) void dispatch(getSiteDetails({ key: 'shift', startDate: day, endDate: day, pageNumber: 1 }));
  });
  useEffect(() => {
    if (isWanted) ask();
  }, [isWanted]);
  const names = isWanted ? [...new Set(sites?.map(({ siteName }) => siteName))] : [];
  return { names, isLoading: isWanted && isLoading };
}

/** What the person has typed and picked, with what their record says filled in. */
export function useQueryForm(module: string, subCategory: string) {
  const userData = useAppSelector(({ user }) => user.userData);
  const { email, phoneNumber: mobileNumber, company } = askerOf(userData);
  const known = Object.fromEntries(Object.entries({ email, mobileNumber, company }).filter(([, value]) => value));
  const fields = useFields<QueryValues>({
    mobileNumber: '', email: '', company: '', site: '', description: '',
    module, subCategory,
    ...known,
  });
  const fillIn = useEffectEvent(() => fields.set(known));
  useEffect(() => fillIn(), [email, mobileNumber, company]);

  const { values, set } = fields;
  return {
    ...fields,
    userData,
    sites: useSites(isAttendance(values.module)),
    /** Another module has other issues. */
    pickModule: (next: string) => set({ module: next, ...(next !== values.module && { subCategory: '' }) }),
    /**
     * Values from the record can't be changed, unless the form refuses them, such as a number with its country's code.
     */
    isFixed: {
      mobileNumber: typedFields.mobileNumber.regex.test(mobileNumber),
      email: typedFields.email.regex.test(email),
      company: false,
      description: false,
    },
  };
}
