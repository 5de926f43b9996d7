/*
 * Runs the native `download` against a faked download manager. `mockStates` lists what each look
 * finds, and `mockRemoved` keeps the ids that were given up.
 */
import { download } from './download.native';

/** What the phone's download manager tells, one after the other. */
let mockStates: string[];
/**
 * Jest moves the mocks below above the imports, and lets them use outer variables only if the
 * names begin with "mock".
 */
const mockRemoved: number[] = [];

jest.mock('../permissions', () => ({ permissions: { check: async () => true } }));
jest.mock('expo', () => ({
  requireNativeModule: () => ({
    start: async () => 7,
    // The last state is never shifted out, so it repeats for as long as anyone looks.
    find: async () => ({ state: mockStates.length > 1 ? mockStates.shift() : mockStates[0], address: 'content://7', name: 'Letter-1.pdf' }),
    remove: async (id: number) => void mockRemoved.push(id),
  }),
}));

const letter = { url: 'https://files.test/1', fileName: 'Letter.pdf', mimeType: 'application/pdf', notice: 'Saved' };
const save = (isWanted = () => true) => download({ ...letter, isWanted });

// No time passes between two looks.
beforeEach(() => void jest.spyOn(global, 'setTimeout').mockImplementation((look) => setImmediate(look) as unknown as NodeJS.Timeout));

it('tells where the file lies once it is there, also when the network was away for a while', async () => {
  // Each spell of 50 waits stays under the limit of 60. The `running` between them sets the count
  // back to zero, so 100 waits in all don't fail.
  mockStates = ['waiting', 'running', ...Array(50).fill('waiting'), 'running', ...Array(50).fill('waiting'), 'done'];
  expect(await save()).toEqual({ path: 'content://7', fileName: 'Letter-1.pdf', isInDownloads: true });
});

it('fails when the phone gives up, and gives up itself when no network comes or the person leaves', async () => {
  mockStates = ['running', 'failed'];
  await expect(save()).rejects.toThrow('could not download');
  expect(mockRemoved).toEqual([]);
  // `waiting` repeats here until 60 looks in a row have found it; then the download is removed.
  mockStates = ['running', 'waiting'];
  await expect(save()).rejects.toThrow('no network');
  expect(mockRemoved).toEqual([7]);
  // The download has started before anyone asks whether it is wanted, so it must be removed
  // although no look took place.
  await expect(save(() => false)).rejects.toThrow('Nobody');
  expect(mockRemoved).toEqual([7, 7]);
});
