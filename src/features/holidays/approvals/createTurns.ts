import { createPageTurns } from '@/features/approvals';

/** Keeps further pages and decisions apart: a page that a decision overtakes comes only when it was asked for again. */
export function createTurns() {
  let dropped = 0;
  const { askPage, decide } = createPageTurns(() => void (dropped += 1));
  const loadFurther = <Page>(load: () => Promise<Page>) =>
    new Promise<Page>((resolve, reject) => {
      void askPage(async () => {
        const before = dropped;
        const unlessDropped =
          <Value>(settle: (value: Value) => void) =>
          (value: Value) => {
            if (dropped === before) settle(value);
          };
        await load().then(unlessDropped(resolve), unlessDropped(reject));
      });
    });
  return { decide, loadFurther };
}
