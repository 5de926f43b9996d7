/*
 * Keeps and opens files on the phone. Callers may name a file by a plain path or by an address,
 * and `fileAt` turns either into the File that reading, writing, copying and removing work on.
 */
import { File, Paths } from 'expo-file-system';
import { startActivityAsync } from 'expo-intent-launcher';
import { useMemo } from 'react';
import { download } from './download.native';
import './formNames';
import { isAddress, toFileAddress, toPath } from './paths';
import type { Files } from './types';

const GRANT_READING = 1;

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
    // Removing a file that isn't there does nothing, so callers needn't check first.
    if (file.exists) file.delete();
  },

  // Only puts the path together; the file needn't exist yet.
  documentPath: (name) => toPath(new File(Paths.document, name).uri),

  // Folders are left out, and files inside them aren't listed.
  listDocuments: async () =>
    Paths.document
      .list()
      .filter((entry) => entry instanceof File)
      .map((file) => file.name),

  download,

  // The download manager tells the type.
  async open(path) {
    // The flag lets the app that shows the file read this address.
    await startActivityAsync('android.intent.action.VIEW', { data: path, flags: GRANT_READING });
  },

  // React Native's form reads the file behind this record while it sends.
  toFormPart: async (path, file) => ({ ...file, uri: isAddress(path) ? path : toFileAddress(path) }) as unknown as Blob,

  // The disk is asked once per path, not at each render. A missing file gives undefined; an
  // address is passed on unchecked.
  usePictureSource: (path) =>
    useMemo(() => {
      if (!path) return undefined;
      if (isAddress(path)) return { uri: path };
      return fileAt(path).exists ? { uri: toFileAddress(path) } : undefined;
    }, [path]),
};
