import { toUtcText } from '@/services/dates';
import type { StoreAction } from '@/store/action';
import { actionTypes } from '@/store/actionTypes';
import { shiftIdOf, type MarkingImage, type MarkingSession, type Site } from '@/store/types';
import type { Capture, FaceMarkResult } from '../marking/types';

const unknownReason = 'something went wrong';

const waiting = (img: string): MarkingImage => ({
  img,
  isStored: false,
  loading: true,
  error: false,
  type: null,
  status: null,
  message: null,
});

/** Only an accepted marking says that it opened or closed a shift. Any other has an error, also one that is stored. */
const toMarkingImage = ({ image, outcome, message, type, reply }: FaceMarkResult): MarkingImage => ({
  ...waiting(image),
  loading: false,
  isStored: outcome === 'stored',
  status: type || null,
  ...(outcome === 'accepted'
    ? { type: reply?.state ?? null, message: message || null }
    : { error: message || unknownReason, empNameId: reply?.empNameId ?? null }),
});

/** What the result screen shows of a capture: the actions that begin its record and carry it on. */
export function recordOf({ siteId, shiftId, supervisor, capturedAt }: Capture, site: Partial<Site>, key = 'faceCheck') {
  const facts = {
    shiftName: site.shifts?.find((shift) => shiftIdOf(shift) === shiftId)?.shiftName,
    siteName: site.siteName,
    siteId,
    shiftId,
    session: toUtcText(capturedAt),
    supervisor,
  };
  return {
    facts,
    key,
    session: facts.session,
    begin: (pictures: readonly string[]): StoreAction => ({
      type: actionTypes.IMAGE_LOAD,
      payload: { ...facts, images: pictures.map(waiting) },
      key,
    }),
    /** `logout` is the start of the shift that a stored capture ends. */
    answer(result: FaceMarkResult, index: number, logout = ''): StoreAction {
      const imgData = toMarkingImage(result);
      const payload = { ...facts, face: result.faceID, index };
      if (result.outcome === 'accepted') {
        const empDetails = result.reply?.empDetails ?? null;
        return { type: actionTypes.IMG_SUCCESS, payload: { ...payload, empDetails }, imgData, key };
      }
      const isStored = result.outcome === 'stored';
      return { type: actionTypes.IMG_ERROR, payload: { ...payload, isStored, logout: isStored && logout }, imgData, key };
    },
  };
}

/** Shows a stored capture again, for which no other is sent; by now the sync may have got it through. */
export function showAgain({ images: [image] = [], ...record }: MarkingSession, isSent: boolean, key: string): StoreAction[] {
  const sent: Partial<MarkingImage> = record.logout
    ? { type: 'LOGOUT', status: 'LOG_OUT' }
    : { type: 'LOGIN', status: 'LOG_IN' };
  const imgData = { ...image, ...(isSent && { ...sent, isStored: false, error: false as const }) } as MarkingImage;
  const payload = { ...record, ...(isSent && { isStored: false }), index: 0 };
  return [
    { type: actionTypes.IMAGE_LOAD, payload: { ...record, images: [image] }, key },
    { type: isSent ? actionTypes.IMG_SUCCESS : actionTypes.IMG_ERROR, payload, imgData, key },
  ];
}
