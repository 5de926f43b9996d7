import { files } from '../../files';
import { lookAt } from './photo.native';

jest.mock('@react-native-ml-kit/face-detection', () => ({ detect: async () => [] }));
jest.mock('../../files', () => ({ files: { writeBase64: jest.fn(), remove: jest.fn() } }));
jest.mock('expo-image-manipulator', () => {
  const context = {
    crop: () => context,
    resize: () => context,
    // On a full phone its file is cut short without a word.
    renderAsync: async () => ({ saveAsync: async () => ({ uri: 'file:///cache/half.jpg', base64: 'd2hvbGU=' }) }),
  };
  return { ImageManipulator: { manipulate: () => context }, SaveFormat: {} };
});

it('tells when a part of a photo has no room on the phone', async () => {
  const whole = { x: 0, y: 0, width: 1536, height: 2048 };
  const sight = await lookAt({ ...whole, uri: 'file:///cache/photo.jpg', takenAt: 1 }, { width: 360, height: 740 });
  await sight.write(whole, 1280, '/files/full.jpg');
  expect(files.writeBase64).toHaveBeenCalledWith('/files/full.jpg', 'd2hvbGU=');
  jest.mocked(files.writeBase64).mockRejectedValue(new Error('No space left on device'));
  await expect(sight.write(whole, 1280, '/files/full.jpg')).rejects.toThrow('No space');
});
