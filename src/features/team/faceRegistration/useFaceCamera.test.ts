import { act, renderHook } from '@testing-library/react-native';
import type { CameraEvents } from '@/platform/camera';
import { useFaceCamera } from './useFaceCamera';

const mockRemoved: string[] = [];
let mockTake: (picture: CameraEvents['FaceRegistration']) => void;
let mockCallback: () => void;
jest.mock('@/platform/files', () => ({ files: { remove: async (path: string) => void mockRemoved.push(path) } }));
jest.mock('@/platform/camera', () => ({
  cameraModule: {
    addListener: (_: string, listener: typeof mockTake) => (mockTake = listener),
    faceRegisterCamera: (_: boolean, callback: () => void) => (mockCallback = callback),
  },
}));

const picture = { empFace: '/face.jpg', fullFace: '/full.jpg' };
const settle = () => act(async () => undefined);

beforeEach(() => mockRemoved.splice(0));

it('gives the picture to the page that has opened the camera, and deletes its files once it is sent', async () => {
  const [own, members] = [renderHook(() => useFaceCamera(false)), renderHook(() => useFaceCamera(true))];
  let sent = () => undefined as void;
  const takeOwn = jest.fn(() => new Promise<void>((resolve) => (sent = resolve)));
  const takeMembers = jest.fn(async () => undefined);
  members.result.current(takeMembers);
  mockCallback();
  expect(own.result.current(takeOwn)).toBe(true);
  expect(own.result.current(takeOwn)).toBe(false);

  mockTake(picture);
  await settle();
  expect(takeOwn).toHaveBeenCalledWith(picture);
  expect(takeMembers).not.toHaveBeenCalled();
  expect(mockRemoved).toEqual([]);
  sent();
  await settle();
  expect(mockRemoved).toEqual(['/face.jpg', '/full.jpg']);
});

it('lets a picture go that comes after its page was left', async () => {
  const { result, unmount } = renderHook(() => useFaceCamera(true));
  const take = jest.fn();
  result.current(take);
  unmount();
  mockTake(picture);
  await settle();
  expect(take).not.toHaveBeenCalled();
  expect(mockRemoved).toHaveLength(2);
});
