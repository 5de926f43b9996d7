/*
 * Tests how parts of a photo are written, with a fake image library and file store. Each fake
 * render adds its source to mockHeld until it is released, and mockMost notes how many were held
 * after each render.
 */
import { files } from '../../files';
import { lookAt } from './photo.native';

jest.mock('@react-native-ml-kit/face-detection', () => ({ detect: async () => [] }));
jest.mock('../../files', () => ({ files: { writeBase64: jest.fn(), remove: jest.fn() } }));
/**
 * Jest moves its mock calls to the top of the file and lets their factories use only outside
 * variables whose names start with "mock".
 */
const mockHeld: unknown[] = [];
const mockMost: number[] = [];
jest.mock('expo-image-manipulator', () => {
  const manipulate = (source: unknown) => {
    const context = {
      crop: () => context,
      resize: () => context,
      async renderAsync() {
        mockHeld.push(source);
        mockMost.push(mockHeld.length);
        return {
          // On a full phone its file is cut short without a word.
          saveAsync: async () => ({ uri: 'file:///cache/half.jpg', base64: 'd2hvbGU=' }),
          release: () => void mockHeld.splice(mockHeld.indexOf(source), 1),
        };
      },
    };
    return context;
  };
  return { ImageManipulator: { manipulate }, SaveFormat: {} };
});

it('holds the photo of a group once, and one part of it at a time', async () => {
  const face = { x: 0, y: 0, width: 300, height: 300 };
  const sight = await lookAt({ width: 2448, height: 3264, uri: 'file:///cache/group.jpg', takenAt: 1 }, { width: 360, height: 740 });
  await Promise.all(['1', '2', '3'].map((path) => sight.write(face, 300, path)));
  // At most 2 are held: the photo and one part. Three parts drawn side by side would bring it to
  // 4. The empty list shows that everything was released.
  expect([Math.max(...mockMost), mockHeld]).toEqual([2, []]);
});

it('tells when a part of a photo has no room on the phone', async () => {
  const whole = { x: 0, y: 0, width: 1536, height: 2048 };
  const sight = await lookAt({ ...whole, uri: 'file:///cache/photo.jpg', takenAt: 1 }, { width: 360, height: 740 });
  await sight.write(whole, 1280, '/files/full.jpg');
  expect(files.writeBase64).toHaveBeenCalledWith('/files/full.jpg', 'd2hvbGU=');
  jest.mocked(files.writeBase64).mockRejectedValue(new Error('No space left on device'));
  await expect(sight.write(whole, 1280, '/files/full.jpg')).rejects.toThrow('No space');
});
