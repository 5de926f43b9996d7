import { inTime } from '../inTime';

/**
 * The library keeps its worker to itself, and only the worker's end frees the database files for another tab.
 * So the library gets this stand-in for a worker, which we can end; the next message starts a new one.
 */
const SystemWorker = globalThis.Worker;

let own: OwnWorker | undefined;
let reportFailure: (error: Error) => void = () => undefined;

class OwnWorker extends EventTarget {
  private running?: Worker;

  constructor(private readonly url: string | URL) {
    super();
  }

  postMessage(message: unknown) {
    this.running ??= this.start();
    this.running.postMessage(message);
  }

  end() {
    this.running?.terminate();
    this.running = undefined;
  }

  private start() {
    const worker = new SystemWorker(this.url);
    worker.onmessage = ({ data }) => this.dispatchEvent(new MessageEvent('message', { data }));
    worker.onerror = () => reportFailure(new Error('The database could not be loaded'));
    return worker;
  }
}

function takeOver(url: string | URL) {
  globalThis.Worker = SystemWorker;
  return (own = new OwnWorker(url));
}

/** Runs an opening of the database; fails when the worker can't load or doesn't answer in time. */
export async function withOwnWorker<T>(open: () => Promise<T>, timeout: number): Promise<T> {
  if (!own) globalThis.Worker = takeOver as unknown as typeof Worker;
  const failure = new Promise<never>((_, reject) => {
    reportFailure = reject;
  });
  try {
    const opening = Promise.race([open(), failure]);
    return await inTime(opening, timeout, () => new Error('The database did not open in time'));
  } finally {
    globalThis.Worker = SystemWorker;
  }
}

export const endWorker = () => own?.end();
