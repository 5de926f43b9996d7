/*
 * Checks whether a capture of one's own is sent at once, sent after a sync, or left to the sync.
 * The mocked queue, sync and sending write their names into a shared list, so each case compares
 * the order of steps and not just the outcome.
 */
import { sendPhotoWithSiteShiftDetails } from './sender';
import type { LiveCapture } from './types';

const steps: string[] = [];
/**
 * Rows mark one's own captures with supervisor '0' and those for somebody else with '1'.
 */
let mockWaiting: { req_uuid: string; supervisor: string; isOld?: boolean }[];
let mockGetsThrough: boolean;

jest.mock('@/services/offline', () => ({
  getAllDbData: async () => mockWaiting,
  holdsUpLaterOnes: ({ isOld = false }) => !isOld,
  liveMarkings: new Set(['this']),
  async syncPendingLogs() {
    steps.push('sync');
    // A sync that gets through leaves only the new capture in the queue; otherwise the earlier row
    // stays, and the expected last step is 'leave'.
    if (mockGetsThrough) mockWaiting = mockWaiting.filter(({ req_uuid }) => req_uuid === 'this');
  },
}));
jest.mock('@/services/requests', () => ({ failureMessage: String }));
jest.mock('./keepFaces', () => ({
  readFaces: async () => [],
  keepFaces: async () => [{ reqUUID: 'this', isKept: true, isOwnerHere: () => true }],
}));
jest.mock('./markFace', () => ({
  markFace: async () => void steps.push('send'),
  leaveToSync: () => void steps.push('leave'),
}));

const own = { req_uuid: 'this', supervisor: '0' };
const earlier = { req_uuid: 'earlier', supervisor: '0' };

test.each([
  ['alone', [own], true, ['send']],
  ['after one of somebody else', [{ ...earlier, supervisor: '1' }, own], false, ['send']],
  ['after one that waits for more than a shift', [{ ...earlier, isOld: true }, own], false, ['send']],
  ['after an earlier one', [earlier, own], true, ['sync', 'send']],
  ['after one that does not get through', [earlier, own], false, ['sync', 'leave']],
])('a capture goes %s', async (_, waiting, getsThrough, expected) => {
  // The list is emptied in place because the mocks hold on to the same array.
  steps.length = 0;
  mockWaiting = waiting;
  mockGetsThrough = getsThrough;
  await sendPhotoWithSiteShiftDetails({ facePaths: ['/1'], fullFacePath: '', supervisor: false } as unknown as LiveCapture);
  expect(steps).toEqual(expected);
});
