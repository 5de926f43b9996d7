/*
 * Registers an employee's face by uploading a picture, and asks employees by SMS to do it
 * themselves. An upload counts as done when the service accepts it or, if no answer came, when the
 * face's picture has a new path afterwards. That is why the face is read both before and after
 * sending. Success then refreshes the details and, for one's own face, the signed-in user, within
 * the same load.
 */
import { config } from '@/platform/config';
import { tellChanged } from '@/services/changes';
import { createEvent } from '@/services/events';
import { forgetEmpFaceRegImage } from '@/services/pictures';
import { load, part, send, statusOf, type Outcome } from '@/services/requests';
import { getEmployeeFaceInfo, getUserData } from '@/services/user';
import type { AppThunk } from '@/store';
import { actionTypes } from '@/store/actionTypes';
import { selectOrgId } from '@/store/selectors';
import { ask, attendance, kindsOf, type Keyed } from './ask';
import { changeOf } from './changes';
import { reloadDetails, type DetailsQuestion } from './details';

interface FaceUpload extends DetailsQuestion {
  /** One part "file". */
  formData: FormData | Promise<FormData>;
  /** It is the signed-in person's own face. */
  isCallUserData?: boolean;
  canViewMyTeam?: boolean;
}

/** Registers a face, and gives the time. */
export const registerEmployeeFace =
  (upload: FaceUpload): AppThunk<Promise<Outcome<string>>> =>
  async (dispatch, getState) => {
    const { key = 'registerFace', formData, empId, isCallUserData = false, canViewMyTeam = true, isReporteesCount } = upload;
    const path = isCallUserData ? '/face-registration-self' : part`/emp/${empId}/face-registration`;
    const outcome = await dispatch(
      load({
        key,
        kinds: { ...kindsOf('REGISTER_EMP_FACE'), data: actionTypes.REGISTER_EMP_FACE_SUCCESS },
        record: changeOf('REGISTER_EMP_FACE_LOAD', empId),
        question: empId,
        async ask() {
          if (!empId) throw new Error('No employee is named');
          const readFace = () => getEmployeeFaceInfo(selectOrgId(getState()) ?? '', empId);
          // The earlier face must be known before the upload starts, or there would be nothing to
          // compare with. The form may be a promise and is awaited alongside, so nothing is sent
          // if it can't be prepared.
          const [before, body] = await Promise.all([readFace(), formData]);
          // The failure is kept as a value instead of thrown, so that the face can still be read.
          // One with a status is thrown just below; the others are settled by the paths: 'a'
          // before and 'b' after is success, 'a' both times is failure.
          const failure = await send({ method: 'POST', url: attendance(getState()) + path, body, hasClient: true }).then(
            () => undefined,
            (error: unknown) => error,
          );
          if (statusOf(failure)) throw failure;
          const face = await readFace();
          // Without an answer the picture may still have arrived. A new path of the face's picture shows that it has.
          if (failure && (!before || !face?.faceUrl || face.faceUrl === before.faceUrl)) throw failure;
          createEvent('ZV_teams_face_register_success', { employeeId: empId });
          if (face?.faceUrl) forgetEmpFaceRegImage(face.faceUrl); // the new picture may have the path of the old one, which is kept
          // Passing the new path puts it into the details at once, in place of the '' that brings
          // up the prompt to register.
          if (canViewMyTeam) await dispatch(reloadDetails({ empId, isReporteesCount }, { empFace: face?.faceUrl }));
          if (isCallUserData) await dispatch(getUserData({ key: 'registerFace' }));
          return new Date().toISOString();
        },
      }),
    );
    if ('error' in outcome) createEvent('ZV_teams_face_register_failure', { employeeId: empId });
    else tellChanged('team');
    return outcome;
  };

/** Asks an employee by SMS to register. */
export const sendFaceRegSms = ({
  key = 'sendSms',
  phoneNumber,
}: Keyed & { phoneNumber: string }): AppThunk<Promise<Outcome<boolean>>> =>
  ask({
    key,
    kinds: kindsOf('FACE_REG_SMS_ALTER'),
    record: 'isSmsSent',
    question: { phoneNumber },
    async ask() {
      // Throwing inside `ask` makes a missing number an error of the load, and no request goes
      // out.
      if (!phoneNumber) throw new Error('No number is known');
      const url = `${config.BASE_TAVREL_URL}/trigger-face-registration-sms`;
      await send({ method: 'POST', url, body: { phoneNumber }, hasClient: true });
      return true;
    },
  });
