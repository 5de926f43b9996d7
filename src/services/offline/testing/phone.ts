import type { Database } from 'sql.js';
import type { NewCapture } from '../captureRows';
import { createCaptureStore } from '../captureStore';
import { createSync, type RefusedCapture } from '../sync';
import type { Outcome } from '../verdict';
import { connectTo, createMemoryFile, openMemoryDatabase } from './memoryDatabase';

/** What stays on the phone when the app is killed. */
export interface Disk {
  database: Database;
  pictures: Map<string, string>;
}

export const createDisk = async (): Promise<Disk> => ({ database: await createMemoryFile(), pictures: new Map() });

export interface PhoneOptions {
  employee(): string;
  post(path: string, body: object): Promise<Outcome>;
  /** The app is killed at this step; each read, write and call has one before and one after it. */
  killedAt?: number;
  isOnline?: boolean;
}

type Call = (...values: never[]) => Promise<unknown>;

/** One life of the app on the phone, from its start to its end or its killing. */
export function startApp({ database, pictures }: Disk, { employee, post, killedAt, isOnline = true }: PhoneOptions) {
  let steps = 0;
  let die = () => undefined as void;
  const killed = new Promise<'killed'>((resolve) => (die = () => resolve('killed')));
  const step = async () => {
    steps += 1;
    if (steps !== killedAt) return;
    die();
    await new Promise(() => undefined);
  };
  const mortal = <Work extends Call>(work: Work) =>
    (async (...values: Parameters<Work>) => {
      await step();
      const result = await work(...values);
      await step();
      return result;
    }) as unknown as Work;

  const file = connectTo(database);
  try {
    database.run('ROLLBACK'); // SQLite does so when it opens a file that a killed app has left
  } catch {
    // nothing was open
  }
  const captures = createCaptureStore(openMemoryDatabase({ run: mortal(file.run), all: mortal(file.all) }), employee);
  const refusals: RefusedCapture[] = [];
  const owner = employee();
  const sync = createSync({
    captures,
    readPicture: mortal(async (path: string) => pictures.get(path)),
    removeFile: mortal(async (path: string) => void pictures.delete(path)),
    post: mortal(post),
    isOnline: async () => isOnline,
    isOwnerSignedIn: () => employee() === owner,
    onAccepted: () => undefined,
    beforeRefusal: mortal(async (capture: RefusedCapture) => void refusals.push(capture)),
    onRefused: () => undefined,
    report: (error) => {
      throw error;
    },
  });

  return {
    captures,
    refusals,
    async mark(capture: Partial<NewCapture> & Pick<NewCapture, 'reqUUID' | 'session'>) {
      const imagePath = `/documents/face_${capture.reqUUID}.jpg`;
      pictures.set(imagePath, 'data:image/jpeg;base64,AAAA');
      await captures.addPending({
        imagePath,
        shiftId: 'shift-annexe-any',
        siteId: 'site-annexe',
        latitude: 12.97,
        longitude: 77.59,
        supervisor: false,
        site_shift: 'North Annexe:Any hour',
        ...capture,
      });
      return imagePath;
    },
    async sync() {
      const settings = { version: '3.4.2', isRoleUpdateEnabled: false };
      const work = sync.sendCaptures(settings).then(async (result) => {
        await sync.sendFullPictures();
        return result;
      });
      return Promise.race([work, killed]);
    },
  };
}
