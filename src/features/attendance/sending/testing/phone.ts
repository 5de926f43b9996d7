/*
 * Plays a phone in memory: the capture store and the sync are the app's own code, while files,
 * network and sign-in come from maps and from the test's options. A disk outlives the app that is
 * started on it, so a test can kill one life at a chosen step and start the next on what was left.
 * The wrapped reads, writes and calls share one step counter, which decides where that happens. A
 * test creates a disk, starts an app, marks captures, syncs, and then reads the fates or the
 * store.
 */
import type { Database } from 'sql.js';
import type { NewCapture } from '@/services/offline/captureRows';
import { utcTextOf } from '@/services/offline/captureTime';
import { createCaptureStore } from '@/services/offline/captureStore';
import { connectTo, createMemoryFile, openMemoryDatabase } from '@/services/offline/testing/memoryDatabase';
import { shiftsOnPhone } from '../serviceShifts';
import { createSync, type Attempt, type Fate, type SyncTools } from '../sync';
import type { Outcome } from '../verdict';

/** What stays on the phone when the app is killed. */
export interface Disk {
  database: Database;
  pictures: Map<string, string>;
}

export const createDisk = async (): Promise<Disk> => ({ database: await createMemoryFile(), pictures: new Map() });

export interface PhoneOptions {
  employee(): string;
  /**
   * Must not reject: the sync counts on an outcome without a status when no answer came.
   */
  post(path: string, body: object): Promise<Outcome>;
  /** Without it neither the service nor the phone knows any. */
  askShifts?: SyncTools['askShifts'];
  findPlace?(): Promise<{ latitude: number; longitude: number } | undefined>;
  /** The app is killed at this step; each read, write and call has one before and one after it. */
  killedAt?: number;
  isOnline?: boolean;
}

/**
 * With never as the parameter type, functions of whatever parameters fit; unknown would turn away
 * those that ask for a string.
 */
type Call = (...values: never[]) => Promise<unknown>;

const bodyOf = ({ capture, image }: Attempt) => ({
  image,
  location: { latitude: Number(capture.latitude), longitude: Number(capture.longitude) },
  shiftId: capture.shift_id,
  siteId: capture.site_id,
  timestamp: utcTextOf(capture.session_id),
  channel: 'FENDRA_APP',
  isOffline: true,
  supervisor: capture.supervisor === '1',
});

/** One life of the app on the phone, from its start to its end or its killing. */
export function startApp({ database, pictures }: Disk, options: PhoneOptions) {
  const { employee, post, findPlace = async () => undefined, killedAt, isOnline = true } = options;
  const askShifts = options.askShifts ?? (async (capture) => shiftsOnPhone({}, capture));
  let steps = 0;
  let die = () => undefined as void;
  // The executor runs at once, so die already resolves this promise before the first step is
  // counted.
  const killed = new Promise<'killed'>((resolve) => (die = () => resolve('killed')));
  // With killedAt 3 and calls one after another, the first call takes steps 1 and 2, and the
  // second stops at step 3, before its work. Without killedAt no step matches.
  const step = async () => {
    steps += 1;
    if (steps !== killedAt) return;
    die();
    // Never settles, so the caller just stops, as in a killed process; an error would run its
    // catch blocks, which a real kill doesn't.
    await new Promise(() => undefined);
  };
  const mortal = <Work extends Call>(work: Work) =>
    (async (...values: Parameters<Work>) => {
      await step();
      const result = await work(...values);
      // Killed here, the work has taken effect but the caller never learns of it, as when the
      // service counts a capture and its answer is lost.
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
  const fates: [requestId: string, outcome: Fate['outcome']][] = [];
  // Read once, at the start of this life; when employee() gives another name later, the sync sees
  // that its owner has left.
  const owner = employee();
  const sync = createSync({
    captures,
    readPicture: mortal(async (path: string) => pictures.get(path)),
    removeFile: mortal(async (path: string) => void pictures.delete(path)),
    findPlace,
    askShifts: mortal(askShifts),
    postMarking: mortal((attempt: Attempt) => post(`/mark-attendance?req_uuid=${attempt.capture.req_uuid}`, bodyOf(attempt))),
    postPicture: mortal(({ session_id: timeStamp, uuids }: { session_id: string; uuids: string }, image: string) =>
      post('/mark-attendance-store-image', { timeStamp, uuids: uuids.split('*'), image }),
    ),
    isOnline: async () => isOnline,
    isOwnerSignedIn: () => employee() === owner,
    onFate: mortal(async ({ capture }: Attempt, { outcome }: Fate) => void fates.push([capture.req_uuid, outcome])),
    // What the app would only report makes the sync reject here, so a test can't overlook it.
    report: (error) => {
      throw error;
    },
  });

  return {
    captures,
    fates,
    async mark(capture: Partial<NewCapture> & Pick<NewCapture, 'reqUUID' | 'session'>, fullPicture?: string) {
      const imagePath = `/documents/face_${capture.reqUUID}.jpg`;
      // Put in place without a step, so the pictures are there before the first statement that
      // could be the killing one.
      for (const path of [imagePath, fullPicture]) if (path) pictures.set(path, 'data:image/jpeg;base64,AAAA');
      const face: NewCapture = {
        imagePath,
        shiftId: 'shift-annexe-any',
        siteId: 'site-annexe',
        latitude: 12.97,
        longitude: 77.59,
        supervisor: false,
        site_shift: 'North Annexe:Any hour',
        ...capture,
      };
      await captures.addPending([face], fullPicture ? { imagePath: fullPicture, session: face.session, uuids: face.reqUUID } : undefined);
      return imagePath;
    },
    async sync() {
      const work = sync.sendCaptures().then(async ({ found, answered }) => {
        await sync.sendFullPictures();
        return { found, answered };
      });
      // Killed work stays pending for good; without the race the test would hang instead of
      // getting 'killed'.
      return Promise.race([work, killed]);
    },
  };
}
