/*
 * Checks which alerts follow a marking, and that none appears when the page already tells the
 * reason. Each row gives a state, whether it was an end, the faces' results and the expected texts
 * in order.
 */
import type { FaceMarkResult } from '../marking/types';
import { alertAfterMarking } from './shiftAlerts';

/**
 * Jest lets a mock factory use an outer variable only when its name starts with "mock".
 */
const mockShow = jest.fn();
// The inner function reads mockShow only when called, after it has been set.
jest.mock('@/ui/kit/overlays/showAlertMessage', () => ({ showAlertMessage: (...texts: string[]) => mockShow(texts.join(': ')) }));

const face = (outcome: FaceMarkResult['outcome'], more: Partial<FaceMarkResult> = {}) =>
  ({ outcome, hasPosition: true, message: '', ...more }) as FaceMarkResult;
const hasPosition = false;

test.each([
  ['a start', 'started', false, [face('accepted')], []],
  ['a refused start, whose page tells the reason', 'refused', false, [face('refused', { message: 'No match' })], []],
  ['a refused end', 'refused', true, [face('refused', { message: 'Too early' })], ['ERROR: Too early']],
  ['an end without a face', 'refused', true, [], ['ERROR: Something went wrong, please try again!']],
  ['a second face that is refused', 'started', false, [face('accepted'), face('refused', { message: 'No match' })], ['ERROR: No match']],
  ['a start stored without a position', 'started', false, [face('stored', { hasPosition })], [/saved without your location/]],
  ['a start refused without a position', 'refused', false, [face('refused', { hasPosition })], [/ERROR: .* switch it on/]],
] as const)('%s', (_, state, isEnd, results, expected) => {
  // The rows share one mock, so earlier calls must go first.
  mockShow.mockClear();
  alertAfterMarking({ state, results: [...results] } as never, isEnd);
  expect(mockShow.mock.calls).toEqual(expected.map((text) => [expect.stringMatching(text)]));
});
