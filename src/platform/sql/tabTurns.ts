import { endWorker, withOwnWorker } from './ownWorker';
import type { TakeTurn } from './queuedDatabase';
import { completeFiles } from './spareFiles';
import { toStatements } from './statements';
import type { SqlStatements } from './types';

/** One lock for every database of the page's origin: the browser opens their files for a single tab. */
const LOCK = 'sqlite';
/** In ms. A tab that has to hand over may finish its present work within this time. */
const LONGEST_TURN = 500;
const OPEN_TIMEOUT = 15_000;
/** In ms. The files can stay locked for a moment after another tab has let go of them. */
const RETRY_PERIOD = 3_000;
const FIRST_PAUSE = 30;

/** The database's code waits for the first screen, which does without it: it is as large as the whole first load. */
const firstScreen = new Promise<void>((resolve) => {
  const drawing = 100; // in ms
  window.addEventListener('firstScreen', () => setTimeout(resolve, drawing), { once: true });
});

interface Job {
  run(connection: SqlStatements): Promise<void>;
  fail(error: unknown): void;
}

async function open(name: string): Promise<SqlStatements> {
  const { openDatabaseAsync } = await import('expo-sqlite');
  const start = Date.now();
  for (let pause = FIRST_PAUSE; ; pause *= 2) {
    try {
      await completeFiles();
      return toStatements(await withOwnWorker(() => openDatabaseAsync(name), OPEN_TIMEOUT));
    } catch (error) {
      endWorker(); // after a failed opening it stays useless
      // The first opening may have run out of time because the phone slept.
      if (pause > FIRST_PAUSE && Date.now() - start > RETRY_PERIOD) throw error;
      await new Promise((resolve) => setTimeout(resolve, pause));
    }
  }
}

/** A tab keeps the database until another tab asks for it, so that tabs work in turn. */
export function takeTurnAmongTabs(name: string): TakeTurn {
  const jobs: Job[] = [];
  let isRequested = false;
  let wantedSince: number | undefined;
  let wake = () => undefined as void;

  const handOver = () => {
    wantedSince ??= Date.now();
    wake();
  };
  const otherTabs = new BroadcastChannel(LOCK);
  otherTabs.onmessage = handOver;
  // Gives the lock back before the browser freezes the page, which couldn't answer then.
  document.addEventListener('freeze', handOver);

  async function serve() {
    if (wantedSince) wantedSince = Date.now();
    try {
      const connection = await open(name);
      while (!wantedSince || (jobs.length > 0 && Date.now() - wantedSince < LONGEST_TURN)) {
        const job = jobs.shift();
        if (job) await job.run(connection);
        else await new Promise<void>((resolve) => (wake = resolve));
      }
    } finally {
      endWorker();
      wantedSince = undefined;
    }
  }

  async function requestTurn() {
    if (isRequested) return;
    isRequested = true;
    await firstScreen;
    try {
      const turn = navigator.locks.request(LOCK, serve);
      otherTabs.postMessage('wanted');
      await turn;
    } catch (error) {
      for (const job of jobs.splice(0)) job.fail(error);
    }
    isRequested = false;
    if (jobs.length > 0) void requestTurn();
  }

  return (work) =>
    new Promise((resolve, reject) => {
      jobs.push({ run: (connection) => work(connection).then(resolve, reject), fail: reject });
      wake();
      void requestTurn();
    });
}
