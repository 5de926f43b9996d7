import { createQueue } from '@/platform/queue';
import { runAlone } from '@/platform/tabs';

/** Long enough for the slowest network; a dead connection must not hold up the others for good. */
export const uploadTimeout = 5 * 60_000;

const inOrder = createQueue();

/**
 * Whole pictures are uploaded by one piece of work at a time, also among the browser's tabs. What was sent meanwhile is
 * gone when its turn comes.
 */
export const inUploadTurn = <Result>(work: () => Promise<Result>): Promise<Result> =>
  inOrder(() => runAlone('whole pictures', work));
