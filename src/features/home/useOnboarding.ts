import { useEffect } from 'react';
import { getUserModuleStatus } from '@/services/user';
import { useAppDispatch, useAppSelector } from '@/store';
import { selectEmployeeId, selectOrgId } from '@/store/selectors';

/** True while a learning module has to be finished before the home web app opens. */
export function useOnboarding(mayUseWebHome: boolean): boolean {
  const dispatch = useAppDispatch();
  const orgId = useAppSelector(selectOrgId);
  const empId = useAppSelector(selectEmployeeId);
  const { isMandateModule, moduleType, moduleId } =
    useAppSelector(({ user }) => user.userData.customisationData?.orgCustomizations) ?? {};
  const status = useAppSelector(({ user }) => user.userOnboardingStatus.data.status);
  const mustFinish = isMandateModule === true && status?.toLowerCase() !== 'completed';

  useEffect(() => {
    if (!mayUseWebHome || !mustFinish || !orgId || !empId || !moduleType || !moduleId) return;
    void dispatch(getUserModuleStatus(orgId, empId, moduleType, moduleId));
    // eslint-disable-next-line react-hooks/exhaustive-deps -- a status that arrives asks for no other
  }, [dispatch, mayUseWebHome, isMandateModule, orgId, empId]);

  return mustFinish;
}
