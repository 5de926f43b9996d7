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
/** So many looks in a row may find the download waiting for a network. Then it counts as failed. */
const patience = 60;

const unknownType = 'application/octet-stream';

/**
 * Downloads by Android's manager, which goes on when the app is closed. Its notification shows the progress and opens
 * the file.
 */
export async function download({ fileName: name, mimeType, notice: description, isWanted, ...request }: DownloadRequest): Promise<Downloaded> {
  const downloads = requireNativeModule<Downloads>('Downloads');
  const isInDownloads = await permissions.check('storage');
  const id = await downloads.start({
    ...request,
    name,
    description,
    mimeType: mimeType === unknownType ? null : mimeType,
    isPublic: isInDownloads,
  });
  for (let waits = 0; waits < patience && isWanted(); ) {
    const found = await downloads.find(id);
    if (found?.state === 'done') return { path: found.address, fileName: found.name, isInDownloads };
    if (!found || found.state === 'failed') throw new Error('The phone could not download the file');
    waits = found.state === 'waiting' ? waits + 1 : 0;
    await new Promise((resolve) => setTimeout(resolve, interval));
  }
  await downloads.remove(id);
  throw new Error(isWanted() ? 'The download found no network' : 'Nobody waits for the file');
}
