import { useEffect, useState } from 'react';
import { toBytes } from '../base64';
import { openTab } from '../browserTab';
import { callLimits } from '../callLimits';
import { fetchInTime } from '../fetchInTime';
import { blobStore } from './blobStore';
import { isAddress, toPath } from './paths';
import type { Files } from './types';

const DOCUMENTS = '/documents/';
/** Long enough for a new tab to have read its address. */
const TAB_LOAD_TIME = 60_000;

async function readBlob(path: string): Promise<Blob> {
  const blob = isAddress(path) ? await fetchBlob(path) : await blobStore.get(toPath(path));
  if (!blob) throw new Error('No such file');
  return blob;
}

const fetchBlob = (url: string) =>
  fetchInTime(url, { limit: callLimits.file }, (response) => {
    if (!response.ok) throw new Error(`Download failed with status ${response.status}`);
    return response.blob();
  });

const toBase64 = (blob: Blob) =>
  new Promise<string>((resolve, reject) => {
    const reader = new FileReader();
    reader.onload = () => resolve(String(reader.result).split(',')[1] ?? '');
    reader.onerror = () => reject(reader.error);
    reader.readAsDataURL(blob);
  });

function saveAs(fileName: string, address: string) {
  const anchor = Object.assign(document.createElement('a'), { href: address, rel: 'noopener', download: fileName });
  document.body.append(anchor);
  anchor.click();
  anchor.remove();
}

function passingAddressOf(blob: Blob): string {
  const address = URL.createObjectURL(blob);
  setTimeout(() => URL.revokeObjectURL(address), TAB_LOAD_TIME);
  return address;
}

/** What a browser shows in a tab. Anything else it could only save. */
const isShown = (type: string) => /^(image\/(jpeg|png|webp)|application\/pdf|text\/plain)$/.test(type);

/** Downloads since the start, by their address. A fresh one hasn't been opened yet. */
const savedNames = new Map<string, { fileName: string; isFresh: boolean }>();

/** Gives each file a name that no other one has, since a browser doesn't tell under which name it has saved a file. */
function freeName(fileName: string): string {
  const taken = Array.from(savedNames.values(), (saved) => saved.fileName);
  const [, name, ending = ''] = /^(.*?)(\.[^.]*)?$/.exec(fileName)!;
  let free = fileName;
  for (let count = 1; taken.includes(free); count++) free = `${name} (${count})${ending}`;
  return free;
}

/** For a file that no tab can show: saves it again, unless it was saved just now. */
function saveAgain(address: string) {
  const saved = savedNames.get(address);
  if (saved && !saved.isFresh) saveAs(saved.fileName, address);
  if (saved) saved.isFresh = false;
}

const typed = (blob: Blob, type: string) => (blob.type === type ? blob : new Blob([blob], { type }));

export const files: Files = {
  readBase64: async (path) => toBase64(await readBlob(path)),

  writeBase64: (path, base64) => files.writeBytes(path, toBytes(base64).buffer),

  writeBytes: (path, bytes) => blobStore.put(toPath(path), new Blob([bytes], { type: 'image/jpeg' })),

  copyFrom: async (address, path) => blobStore.put(toPath(path), await readBlob(address)),

  // A file on another site may be gone at any time, so it counts as missing.
  exists: async (path) => !/^https?:/i.test(path) && (isAddress(path) || !!(await blobStore.get(toPath(path)))),

  remove: async (path) => {
    await blobStore.remove(toPath(path));
  },

  documentPath: (name) => DOCUMENTS + name,

  listDocuments: async () =>
    (await blobStore.paths())
      .filter((path) => path.startsWith(DOCUMENTS))
      .map((path) => path.slice(DOCUMENTS.length)),

  async download({ url, fileName, mimeType, isWanted }) {
    let blob: Blob;
    try {
      blob = await fetchBlob(url);
    } catch (error) {
      // Another site's file may be opened but not read.
      if (!(error instanceof TypeError)) throw error;
      // Fails when the site can't be reached.
      await fetchInTime(url, { method: 'HEAD', mode: 'no-cors', limit: callLimits.question }, () => undefined);
      return { path: url, fileName, isInDownloads: false };
    }
    if (!isWanted()) throw new Error('Nobody waits for the file');
    const address = URL.createObjectURL(typed(blob, mimeType));
    const name = freeName(fileName);
    saveAs(name, address);
    savedNames.set(address, { fileName: name, isFresh: true });
    return { path: address, fileName: name, isInDownloads: true };
  },

  async open(path, mimeType) {
    if (savedNames.has(path) && !isShown(mimeType)) return saveAgain(path);
    openTab(isAddress(path) ? path : passingAddressOf(typed(await readBlob(path), mimeType)));
  },

  toFormPart: async (path, { name, type }) => new File([await readBlob(path)], name, { type }),

  usePictureSource(path) {
    const [shown, setShown] = useState<{ path: string; uri: string }>();

    useEffect(() => {
      if (!path || isAddress(path)) return;
      let address: string | undefined;
      let isLeft = false;
      readBlob(path).then(
        (blob) => {
          if (isLeft) return;
          address = URL.createObjectURL(blob);
          setShown({ path, uri: address });
        },
        () => undefined, // gone: the caller shows its placeholder
      );
      return () => {
        isLeft = true;
        if (address) URL.revokeObjectURL(address);
      };
    }, [path]);

    if (!path) return undefined;
    if (isAddress(path)) return { uri: path };
    return shown?.path === path ? { uri: shown.uri } : undefined;
  },
};
