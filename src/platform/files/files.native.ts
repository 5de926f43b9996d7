import { Directory, File, Paths } from 'expo-file-system';
import { startActivityAsync } from 'expo-intent-launcher';
import { shareAsync } from 'expo-sharing';
import { useMemo } from 'react';
import { ToastAndroid } from 'react-native';
import { createQueue } from '../queue';
import { isAddress, toFileAddress, toPath } from './paths';
import type { Files } from './types';

const GRANT_READING = 1;
const publicDownloads = 'file:///storage/emulated/0/Download';

const fileAt = (path: string) => new File(isAddress(path) ? path : toFileAddress(path));

/** One after the other, so that two downloads never choose the same name. */
const inOrder = createQueue();

/**
 * Android lets apps write into this folder, but not to a file there that doesn't exist yet: a file brings its name. Those of
 * other apps can't be seen, only met.
 */
async function copyToDownloads(file: File, fileName: string): Promise<boolean> {
  const [, name, ending = ''] = /^(.*?)(\.[^.]*)?$/.exec(fileName)!;
  for (let count = 1; ; count++)
    try {
      await file.copy(new Directory(publicDownloads));
      return true;
    } catch (error) {
      const { message } = error as Error;
      if (!/already exists/i.test(message)) {
        console.warn('A download stays with the app', message);
        return false;
      }
      file.rename(`${name} (${count})${ending}`);
    }
}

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
    // A folder for each, so that files of one name stay apart.
    const folder = new Directory(Paths.cache, 'downloads', String(Math.random()));
    folder.create({ intermediates: true });
    // Android's side gives up a connection that has gone silent by itself.
    const file = await File.downloadFileAsync(url, new File(folder, fileName), { headers });
    const isInDownloads = await inOrder(() => copyToDownloads(file, fileName));
    if (notification && isInDownloads) ToastAndroid.show(notification.description, ToastAndroid.LONG);
    const path = toPath(file.uri);
    return { path, fileName: path.split('/').at(-1) ?? fileName, isInDownloads };
  },

  async open(path, mimeType) {
    await startActivityAsync('android.intent.action.VIEW', {
      data: fileAt(path).contentUri,
      type: mimeType,
      flags: GRANT_READING,
    });
  },

  share: (path, mimeType) => shareAsync(toFileAddress(path), { mimeType }),

  // React Native's form reads the file behind this record while it sends.
  toFormPart: async (path, file) => ({ ...file, uri: isAddress(path) ? path : toFileAddress(path) }) as unknown as Blob,

  usePictureSource: (path) =>
    useMemo(() => {
      if (!path) return undefined;
      if (isAddress(path)) return { uri: path };
      return fileAt(path).exists ? { uri: toFileAddress(path) } : undefined;
    }, [path]),
};
