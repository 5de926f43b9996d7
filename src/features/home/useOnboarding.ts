import { useEffect } from 'react';
import { fetchUserModuleStatus, isCompleted } from '@/features/webHome';
import { useAppDispatch, useAppSelector } from '@/store';
import { selectEmployeeId, selectMayUseWebHome, selectOrgId } from '@/store/selectors';
import { useFinishedModule } from './useFinishedModule';

/** Whether a learning module comes before the home web app, and is still to be finished. */
export function useOnboarding(isOffline: boolean) {
  const dispatch = useAppDispatch();
  const mayUseWebHome = useAppSelector(selectMayUseWebHome);
  const orgId = useAppSelector(selectOrgId);
  const empId = useAppSelector(selectEmployeeId);
  const customisation = useAppSelector(({ user }) => user.userData.customisationData?.orgCustomizations);
  const isMandateModule = customisation?.isMandateModule === true;
  const { data, isUnanswered } = useAppSelector(({ user }) => user.userOnboardingStatus);
  const mustFinishModule = isMandateModule && !isCompleted(data.status);
  useFinishedModule(empId, customisation?.moduleId);

  useEffect(() => {
    if (mayUseWebHome && mustFinishModule) dispatch(fetchUserModuleStatus());
    // eslint-disable-next-line react-hooks/exhaustive-deps -- a status that arrives asks for no other
  }, [dispatch, mayUseWebHome, isMandateModule, customisation?.moduleId, orgId, empId]);
  useEffect(() => {
    if (!isOffline && isUnanswered && mustFinishModule) dispatch(fetchUserModuleStatus());
    // eslint-disable-next-line react-hooks/exhaustive-deps -- asked again with the next network, not with each failure
  }, [dispatch, isOffline]);

  return { isMandateModule, mustFinishModule };
}
