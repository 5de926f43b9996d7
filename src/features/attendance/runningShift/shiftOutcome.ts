import type { Marking } from '../marking/markings';
import { readOpenShift } from '../marking/shift';
import type { FaceMarkResult, StatusPageData } from '../marking/types';
import { refusedPage } from './pageRecords';

export type ShiftOutcome =
  | { state: 'started'; page: StatusPageData; results: FaceMarkResult[] }
  | { state: 'ended'; results: FaceMarkResult[] }
  /** The page tells of a refused start; after a refused end the shift goes on. */
  | { state: 'refused'; page: StatusPageData; results: FaceMarkResult[] };

/** What the first face's result means for the shift. The service knows best whether a marking opened or closed it. */
export function changeMadeBy(result: FaceMarkResult | undefined, isEnd: boolean): ShiftOutcome['state'] {
  if (!result || result.outcome === 'refused') return 'refused';
  const closesIt = result.reply?.state ? result.reply.state === 'LOGOUT' : isEnd;
  return closesIt ? 'ended' : 'started';
}

/** What has become of the shift by a marking that started or ended it. */
export async function outcomeOf({ press, faces }: Marking): Promise<ShiftOutcome> {
  const results = await Promise.all(faces.map(({ result }) => result));
  const state = changeMadeBy(results[0], press.meaning === 'end');
  if (state === 'ended') return { state, results };
  const page = state === 'started' ? (await readOpenShift())?.page : undefined;
  return page ? { state: 'started', page, results } : { state: 'refused', page: refusedPage(press.chosen, results[0]), results };
}
