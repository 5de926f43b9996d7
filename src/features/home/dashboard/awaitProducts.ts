import { inTime } from '@/platform/inTime';
import { store } from '@/store';
import { isLoading } from '@/store/selectors';

/** In milliseconds. A press waits no longer, as most organisations have no partner's pages. */
const patience = 1000;

const areAwaited = () => {
  const state = store.getState();
  return isLoading(state, 'user', 'productConfig') && Object.keys(state.user.productList ?? {}).length === 0;
};

/**
 * Waits a moment until it's known which products open a partner's pages. A press right after the start can come
 * earlier.
 */
export async function awaitProducts(): Promise<void> {
  if (!areAwaited()) return;
  let stop!: () => void;
  const answer = new Promise<void>((resolve) => {
    stop = store.subscribe(() => !areAwaited() && resolve());
  });
  await inTime(answer, patience).catch(() => undefined);
  stop();
}
