import { tellChanged } from '@/services/changes';
import { readPicture, refusalWords, type Refusal } from '@/services/offline';
import type { MarkingType } from '@/store/types';
import { answerFace, isKept, pressOf } from '../marking/markings';
import { pageOfCapture } from '../marking/pages';
import { askLogs, forgetLogs } from '../marking/serviceLogs';
import { forgetCapture, noteCapture, outdateLogs } from '../marking/shift';
import type { FaceMarkResult } from '../marking/types';
import type { Attempt, Fate } from './sync';

const warn = (error: Error) => console.warn('The running shift could not be followed', error.message);

/** Brings the phone's record of the person's shift up to date with what became of a capture. */
async function followShift({ capture, image }: Attempt, fate: Fate): Promise<void> {
  if (capture.meaning === 'others') return;
  if (fate.outcome === 'refused') {
    await forgetCapture(capture);
    // The answer shows that another shift runs than the phone thought.
    forgetLogs();
    void askLogs().catch(warn);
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
  const meaning = isHeard ? (fate.isEnd ? 'end' : 'start') : capture.meaning;
  const page = pageOfCapture(capture, { chosen: press?.chosen, image, reply: isHeard ? fate.reply : undefined });
  await noteCapture({ ...capture, meaning }, page);
}

const resultOf = ({ capture, image }: Attempt, fate: Fate): FaceMarkResult => {
  const common = {
    faceID: capture.image_path,
    image,
    reqUUID: capture.req_uuid,
    hasPosition: capture.latitude !== null && capture.longitude !== null,
  };
  if (fate.outcome === 'accepted')
    return { ...common, outcome: 'accepted', message: fate.reply.message ?? '', type: fate.reply.type ?? '', reply: fate.reply };
  if (fate.outcome === 'stored' && isKept(capture.req_uuid)) return { ...common, outcome: 'stored', message: '', type: '' };
  const refusal: Refusal = fate.outcome === 'refused' ? fate.refusal : { message: 'messages.marking.not_kept', type: '' };
  const { reply, isUnsent } = fate.outcome === 'refused' ? fate : {};
  return { ...common, outcome: 'refused', message: refusalWords(refusal), type: refusal.type as MarkingType | '', reply, isUnsent };
};

/** Tells everybody whom it concerns what became of a capture. */
export async function noteFate(attempt: Attempt, fate: Fate): Promise<void> {
  const { capture } = attempt;
  if (fate.outcome !== 'stored') tellChanged('pendingCaptures', ...(fate.outcome === 'refused' ? (['refusedCaptures'] as const) : []));
  const mustRead = !attempt.image && pressOf(capture.req_uuid);
  const image = (mustRead ? await readPicture(capture.image_path).catch(() => '') : attempt.image) ?? '';
  const whole = { capture, image };
  await followShift(whole, fate).catch(warn);
  answerFace(resultOf(whole, fate));
}
