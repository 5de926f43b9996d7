import type { Marking } from '../marking/markings';
import { readOpenShift } from '../marking/shift';
import type { FaceMarkResult, StatusPageData } from '../marking/types';
import { refusedPage } from './pageRecords';

export type ShiftOutcome =
  /** Without a page, the shift is over by the phone's clock, which was set meanwhile. */
  | { state: 'started'; page?: StatusPageData; results: FaceMarkResult[] }
  | { state: 'ended'; results: FaceMarkResult[] }
  /** The page tells of a refused start; after a refused end the shift goes on. */
  | { state: 'refused'; page: StatusPageData; results: FaceMarkResult[] };

/** What has become of the shift by a marking that started or ended it. */
export async function outcomeOf({ press, faces }: Marking): Promise<ShiftOutcome> {
  const results = await Promise.all(faces.map(({ result }) => result));
  const [first] = results;
  if (!first || first.outcome === 'refused') return { state: 'refused', page: refusedPage(press.chosen, first), results };
  return first.isEnd ? { state: 'ended', results } : { state: 'started', page: (await readOpenShift())?.page, results };
}
