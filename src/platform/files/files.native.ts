import { Directory, File, Paths } from 'expo-file-system';
import { startActivityAsync } from 'expo-intent-launcher';
import { shareAsync } from 'expo-sharing';
import { useMemo } from 'react';
import { ToastAndroid } from 'react-native';
import { isAddress, toFileAddress, toPath } from './paths';
import type { Files } from './types';

const GRANT_READING = 1;
const publicDownloads = 'file:///storage/emulated/0/Download';

const fileAt = (path: string) => new File(isAddress(path) ? path : toFileAddress(path));

export const files: Files = {
  readBase64: (path) => fileAt(path).base64(),

  async writeBase64(path, base64) {
    fileAt(path).write(base64, { encoding: 'base64' });
  },

  async writeBytes(path, bytes) {
    fileAt(path).write(new Uint8Array(bytes));
  },

  copyFrom: (address, path) => fileAt(address).copy(fileAt(path), { overwrite: true }),

  exists: async (path) => fileAt(path).exists,

  async remove(path) {
    const file = fileAt(path);
    if (file.exists) file.delete();
  },

  documentPath: (name) => toPath(new File(Paths.document, name).uri),

  listDocuments: async () =>
    Paths.document
      .list()
      .filter((entry) => entry instanceof File)
      .map((file) => file.name),

  async download({ url, fileName, headers, notification }) {
    const folder = new Directory(Paths.cache, 'downloads');
    folder.create({ idempotent: true });
    const file = await File.downloadFileAsync(url, new File(folder, fileName), { headers, idempotent: true });
    try {
      await file.copy(new Directory(publicDownloads), { overwrite: true });
    } catch {
      // Some systems close the public folder to apps; viewers and sharing work from the app's own copy.
    }
    if (notification) ToastAndroid.show(notification.title, ToastAndroid.LONG);
    return toPath(file.uri);
  },

  async open(path, mimeType) {
    await startActivityAsync('android.intent.action.VIEW', {
      data: fileAt(path).contentUri,
      type: mimeType,
      flags: GRANT_READING,
    });
  },

  share: (path, mimeType) => shareAsync(toFileAddress(path), { mimeType }),

  usePictureSource: (path) =>
    useMemo(() => {
      if (!path) return undefined;
      if (isAddress(path)) return { uri: path };
      return fileAt(path).exists ? { uri: toFileAddress(path) } : undefined;
    }, [path]),
};
