import { toUtcText } from '@/services/dates';
import type { StoreAction } from '@/store/action';
import { actionTypes } from '@/store/actionTypes';
import { shiftIdOf, type MarkingImage, type Site } from '@/store/types';
import type { Marking } from '../marking/markings';
import type { FaceMarkResult } from '../marking/types';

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
export function recordOf({ press, capture }: Marking, site: Partial<Site>, key = 'faceCheck') {
  const { selectedSiteId: siteId, selectedShiftId: shiftId } = press.chosen;
  const facts = {
    shiftName: site.shifts?.find((shift) => shiftIdOf(shift) === shiftId)?.shiftName,
    siteName: site.siteName,
    siteId,
    shiftId,
    session: toUtcText(capture.capturedAt),
    supervisor: press.meaning === 'others',
  };
  return {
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
