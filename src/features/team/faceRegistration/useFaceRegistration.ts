import { useCallback, useEffect, useState } from 'react';
import type { FaceRegistrationEvent } from '@/platform/camera';
import { files } from '@/platform/files';
import { createEvent } from '@/services/events';
import { useParams } from '@/services/navigation';
import { getOrgConfig, getUserData } from '@/services/user';
import { useAppDispatch, useAppSelector } from '@/store';
import { selectEmployeeId, selectOrgConfig, useErrorOf, useIsLoading, useRight } from '@/store/selectors';
import { getEmployeeDetails } from '../service/details';
import { registerEmployeeFace } from '../service/faces';
import { useAnswer } from '../shared/useAnswer';
import { useIsChanging } from '../shared/useIsChanging';
import { useFaceCamera } from './useFaceCamera';

export interface Result {
  /** When the face was registered; missing after a failure. */
  registeredAt?: string;
  failure?: unknown;
}

async function toForm({ empFace, fullFace }: FaceRegistrationEvent) {
  const form = new FormData();
  const name = empFace.split('/').at(-1) ?? '';
  form.append('file', await files.toFormPart(fullFace, { name, type: 'image/jpg' }));
  return form;
}

/** Whose face it is: the employee whom the route names, oneself when it names nobody. */
function useSubject() {
  const ownId = useAppSelector(selectEmployeeId) ?? '';
  const { empId = ownId, isRegisterOthersFace = empId !== ownId, isReporteesCount = false } = useParams<'CompleteFaceRegistration'>();
  const subjectId = isRegisterOthersFace ? empId : ownId;
  return { empId: subjectId, isOwn: subjectId === ownId, isRegisterOthersFace, isReporteesCount };
}

/** What is known of the face and its owner, and the way from the camera to the service. */
export function useFaceRegistration() {
  const dispatch = useAppDispatch();
  const { empId, isOwn, isRegisterOthersFace, isReporteesCount } = useSubject();
  const canViewMyTeam = useRight('MY_TEAM_EMPLOYEES:VIEW');
  const mayEditFaces = useRight('EMP_PROFILE_FACE:EDIT');
  const ownFace = useAppSelector(({ user }) => user.userData.faceReg?.faceUrl);

  const orgConfig = useAppSelector(selectOrgConfig);
  const configFailure = useErrorOf('user', 'orgConfig');
  const isConfigKnown = Object.keys(orgConfig).length > 0;

  const loadDetails = useCallback(() => {
    if (empId && canViewMyTeam) void dispatch(getEmployeeDetails({ key: 'empDetails', empId }));
  }, [dispatch, empId, canViewMyTeam]);
  useEffect(loadDetails, [loadDetails]);
  useEffect(() => void dispatch(getOrgConfig()), [dispatch]);
  const details = useAnswer('empProfileDetails', { empId });
  const member = details.value;
  const needsDetails = !isOwn && canViewMyTeam;

  const [result, setResult] = useState<Result>();
  const isWorking = useIsChanging('REGISTER_EMP_FACE_LOAD', empId);
  const openCamera = useFaceCamera(isRegisterOthersFace);
  const register = async (picture: FaceRegistrationEvent) => {
    const formData = toForm(picture);
    const outcome = await dispatch(
      registerEmployeeFace({ empId, formData, isCallUserData: isOwn, canViewMyTeam, isReporteesCount }),
    );
    setResult('answer' in outcome ? { registeredAt: outcome.answer } : { failure: outcome.error });
  };

  const isTerminated = !!member?.terminationDate;
  const isRefreshing = useIsLoading('user', 'refresh');
  const isKnown = isConfigKnown && (member !== undefined || !needsDetails);
  const failure = !isKnown && ((needsDetails && details.failure) || (!isConfigKnown && configFailure));
  const isLoading = isRefreshing || (needsDetails && details.isLoading) || (!isKnown && !failure);
  return {
    member,
    isOwn,
    isTerminated,
    facePath: isOwn ? ownFace : member?.empFace,
    isEnabled: !!orgConfig.fendraApp?.isSelfFaceRegEnabled,
    mayRegister: isOwn || (mayEditFaces && !isTerminated),
    isWorking,
    isLoading: isLoading && !isWorking,
    /** Enough has been loaded to decide which actions to offer. */
    isKnown,
    failure,
    result,
    capture() {
      if (!openCamera(register)) return;
      createEvent('ZV_teams_click_capture_photo', { employeeId: empId });
      setResult(undefined);
    },
    refresh() {
      if (isOwn) void dispatch(getUserData({ key: 'refresh' }));
      void dispatch(getOrgConfig());
      loadDetails();
      setResult(undefined);
    },
  };
}
