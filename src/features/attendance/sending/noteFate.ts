import { setKeyTranslate, type TranslationKey } from '@/languages';
import { warn } from '@/platform/warn';
import { tellChanged } from '@/services/changes';
import { readPicture, refusalWords } from '@/services/offline';
import type { MarkingType } from '@/store/types';
import { answerFace, isUnkept, pressOf, wasSent } from '../marking/markings';
import { pageOfCapture } from '../marking/pages';
import { askLogs, forgetLogs } from '../marking/serviceLogs';
import { forgetCapture, noteCapture, outdateLogs, readOpenShift } from '../marking/shift';
import type { FaceMarkResult } from '../marking/types';
import type { Attempt, Fate } from './sync';

const warnOfShift = (error: unknown) => warn('The running shift could not be followed', error);

/** Brings the phone's record of the person's shift up to date with what became of a capture. */
async function followShift({ capture, image }: Attempt, fate: Fate, isEnd: boolean): Promise<void> {
  if (capture.meaning === 'others') return;
  if (fate.outcome === 'refused') {
    await forgetCapture(capture, fate.isUnsent ? undefined : fate.refusal.type);
    // The answer shows that another shift runs than the phone thought.
    forgetLogs();
    void askLogs().catch(warnOfShift);
    return;
  }
  const isHeard = fate.outcome === 'accepted';
  if (isHeard) {
    forgetLogs();
    outdateLogs();
  }
  const press = pressOf(capture.req_uuid);
  // A capture that was waiting before is already in the record.
  if (!isHeard && !press) return;
  const page = pageOfCapture(capture, { chosen: press?.chosen, image, reply: isHeard ? fate.reply : undefined });
  await noteCapture({ ...capture, meaning: isEnd ? 'end' : 'start' }, page);
  // It may have ended a shift that another phone had started, or another one runs since.
  if (isHeard && isEnd && (await readOpenShift())) void askLogs().catch(warnOfShift);
}

/** Of a capture that the phone had no room for. */
function lossOf(requestId: string): Fate {
  const isUnsent = !wasSent(requestId);
  const message: TranslationKey = isUnsent ? 'messages.marking.not_kept' : 'messages.marking.no_answer';
  return { outcome: 'refused', refusal: { message, type: '' }, isUnsent };
}

const resultOf = ({ capture, image }: Attempt, fate: Fate, isEnd: boolean): FaceMarkResult => {
  const common = {
    faceID: capture.image_path,
    image,
    reqUUID: capture.req_uuid,
    isEnd,
    hasPosition: capture.latitude !== null && capture.longitude !== null,
  };
  if (fate.outcome === 'accepted')
    return { ...common, outcome: 'accepted', message: fate.reply.message ?? '', type: fate.reply.type ?? '', reply: fate.reply };
  if (fate.outcome === 'stored') return { ...common, outcome: 'stored', message: '', type: '' };
  const { refusal, reply, isUnsent } = fate;
  const words = { message: refusalWords(refusal, setKeyTranslate), type: refusal.type as MarkingType | '' };
  return { ...common, ...words, outcome: 'refused', reply, isUnsent, isUnlisted: isUnkept(capture.req_uuid) };
};

/** Tells everybody whom it concerns what became of a capture. */
export async function noteFate(attempt: Attempt, told: Fate): Promise<void> {
  const { capture } = attempt;
  const isLost = told.outcome === 'stored' && isUnkept(capture.req_uuid);
  const fate = isLost ? lossOf(capture.req_uuid) : told;
  if (fate.outcome !== 'stored') tellChanged('pendingCaptures', ...(fate.outcome === 'refused' ? (['refusedCaptures'] as const) : []));
  const mustRead = !attempt.image && pressOf(capture.req_uuid);
  const image = (mustRead ? await readPicture(capture.image_path).catch(() => '') : attempt.image) ?? '';
  const whole = { capture, image };
  const isEnd = fate.outcome === 'accepted' ? fate.isEnd : capture.meaning === 'end';
  await followShift(whole, fate, isEnd).catch(warnOfShift);
  answerFace(resultOf(whole, fate, isEnd));
}
