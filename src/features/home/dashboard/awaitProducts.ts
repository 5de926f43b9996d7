import { inTime } from '@/platform/inTime';
import { store } from '@/store';
import { isLoading } from '@/store/selectors';

/** How long a press waits, in milliseconds: most organisations have no partner's pages, and people want to mark. */
const patience = 1000;

const areAwaited = () => {
  const state = store.getState();
  return isLoading(state, 'user', 'productConfig') && Object.keys(state.user.productList ?? {}).length === 0;
};

/** A press right after the start can come before the service has said which products are a partner's pages. */
export async function awaitProducts(): Promise<void> {
  if (!areAwaited()) return;
  let stop!: () => void;
  const answer = new Promise<void>((resolve) => {
    stop = store.subscribe(() => !areAwaited() && resolve());
  });
  await inTime(answer, patience).catch(() => undefined);
  stop();
}
