import { requireNativeModule } from 'expo';
import { permissions } from '../permissions';
import type { Downloaded, DownloadRequest } from './types';

/** Android's download manager, by a module of modules/phone. */
interface Downloads {
  start(file: object): Promise<number>;
  /** Null once it is gone, as when the person has cancelled it. */
  find(id: number): Promise<{ state: 'running' | 'waiting' | 'failed' } | { state: 'done'; address: string; name: string } | null>;
  remove(id: number): Promise<void>;
}

/** In ms. */
const interval = 500;
/** How often in a row it may be found waiting for a network before whoever waits for it is told. */
const patience = 60;

const unknownType = 'application/octet-stream';

/** The manager goes on when the app is closed; its notification says how far it is, and opens the file. */
export async function download({ fileName: name, mimeType, notice: description, ...request }: DownloadRequest): Promise<Downloaded> {
  const downloads = requireNativeModule<Downloads>('Downloads');
  const isInDownloads = await permissions.check('storage');
  const id = await downloads.start({
    ...request,
    name,
    description,
    mimeType: mimeType === unknownType ? null : mimeType,
    isPublic: isInDownloads,
  });
  for (let waits = 0; waits < patience; ) {
    const found = await downloads.find(id);
    if (found?.state === 'done') return { path: found.address, fileName: found.name, isInDownloads };
    if (!found || found.state === 'failed') throw new Error('The phone could not download the file');
    waits = found.state === 'waiting' ? waits + 1 : 0;
    await new Promise((resolve) => setTimeout(resolve, interval));
  }
  await downloads.remove(id);
  throw new Error('The download found no network');
}
