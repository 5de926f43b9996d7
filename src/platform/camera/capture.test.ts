/*
 * Stores captures with a pretended picture and file system, to check the names, the event's keys
 * and the tidying after a failure.
 */
import { type Picture, storeCapture, toCaptureEvent } from './capture';

/**
 * Jest moves `jest.mock` above the other code and lets its factory use outer variables only if
 * their names begin with "mock".
 */
const mockRemoved: string[] = [];
jest.mock('../files', () => ({
  files: {
    documentPath: (name: string) => `/documents/${name}`,
    remove: async (path: string) => void mockRemoved.push(path),
  },
}));

const faces = [
  { x: 10, y: 10, width: 100, height: 100 },
  { x: 300, y: 10, width: 100, height: 100 },
];

const pictureThat = (write: Picture['write']): Picture => ({ takenAt: 1000, width: 720, height: 1280, write });

it('gives each face a key and a file ending of its own', async () => {
  const capture = await storeCapture(pictureThat(async () => undefined), faces);
  // Both faces were taken at 1000, so the second gets 1001: with equal keys it would replace the
  // first in the event.
  const event = toCaptureEvent(capture, 'shift', 'site', true);
  expect(event).toEqual({
    '1000*shift*site*true': '/documents/capture-1000_1.jpg',
    '1001*shift*site*true': '/documents/capture-1000_2.jpg',
    fullFace: '/documents/capture-1000_full.jpg',
  });
});

it('leaves nothing behind and says so when one picture can’t be written', async () => {
  const write = async (_: unknown, __: number, path: string) => {
    if (path.endsWith('_2.jpg')) throw new Error('full');
  };
  await expect(storeCapture(pictureThat(write), faces)).rejects.toThrow('full');
  // The full picture and two faces make three paths. The one that failed is removed as well, since
  // a part of it may have been written.
  expect(mockRemoved).toHaveLength(3);
});
