import { createQueue } from '@/platform/queue';
import { runAlone } from '@/platform/tabs';

const inOrder = createQueue();

/**
 * Whole pictures are uploaded by one piece of work at a time, also among the browser's tabs. What was sent meanwhile is
 * gone when its turn comes.
 */
export const inUploadTurn = <Result>(work: () => Promise<Result>): Promise<Result> =>
  inOrder(() => runAlone('whole pictures', work));
