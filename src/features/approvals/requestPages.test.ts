/*
 * Checks that no request is skipped while the list shifts between pages. `startList` plays a
 * service whose list really shrinks and grows, and records the pages asked for and the requests
 * seen; the last test holds the answers back by hand to fix their order.
 */
import { createPageTurns } from './requestPages';

const requestsFrom = (first: number, count: number) => Array.from({ length: count }, (_, index) => first + index);

/** The service's list, of which an odd entry can't be read. */
function startList(count: number, odd?: number) {
  let waiting = requestsFrom(1, count);
  const asked: number[] = [];
  const seen = new Set<number>();
  const turns = createPageTurns();
  return {
    asked,
    seen,
    async load(isFirst = false) {
      const { rows, hasMore } = await turns.load(isFirst, async (page) => {
        asked.push(page);
        const sent = waiting.slice((page - 1) * 10, page * 10);
        // The odd entry is missing from `rows` but still counts in `sent`, so its page remains a
        // full one.
        return { rows: sent.filter((request) => request !== odd), sent };
      });
      rows.forEach((request) => seen.add(request));
      return hasMore;
    },
    add: (request: number) => waiting.unshift(request),
    decide: (request: number) =>
      turns.decide(async () => {
        waiting = waiting.filter((each) => each !== request);
        return { answer: {}, isOvertaken: false };
      }),
  };
}

test('25 requests are all seen, with decisions in between', async () => {
  const list = startList(25);
  expect(await list.load(true)).toBe(true);
  // Three decisions lower the count from 10 to 7, so page 1 is asked for again. It now holds 4 to
  // 13, which makes 13 seen in all.
  for (const request of [1, 2, 3]) await list.decide(request);
  expect(await list.load()).toBe(true);
  expect(list.seen.size).toBe(13);
  await list.decide(11);
  while (await list.load());
  expect([...list.seen].sort((one, other) => one - other)).toEqual(requestsFrom(1, 25));
});

test('a new request on top and an odd entry keep no older ones out of reach', async () => {
  const list = startList(35, 5);
  await list.load(true);
  list.add(0);
  // The new request pushes 10 onto page 2, where it comes a second time. Page 4 holds the last 6
  // of 36 entries and ends the loop; 0 and 5 are never seen, which leaves 34.
  while (await list.load());
  expect(list.asked).toEqual([1, 2, 3, 4]);
  expect(list.seen.size).toBe(34);
});

test('a page that a decision meets on its way is asked again after it', async () => {
  const { load, decide } = createPageTurns();
  const log: string[] = [];
  const answers: (() => void)[] = [];
  // Logs the call and parks its answer until the test releases it by its index.
  const wait = <Value>(name: string, value: Value) =>
    new Promise<Value>((resolve) => (log.push(name), answers.push(() => resolve(value))));
  // Lets the promise callbacks that are already due run first.
  const step = () => new Promise(setImmediate);

  const loaded = load(true, () => wait('page', { rows: [], sent: [] }));
  await step();
  const decided = decide(() => wait('decision', { answer: {}, isOvertaken: false }));
  // The page's answer comes after the decision began, so it is dropped, and the next try waits for
  // the decision's answer.
  answers[0]();
  await step();
  expect(log).toEqual(['page', 'decision']);
  answers[1]();
  await decided;
  await step();
  expect(log).toEqual(['page', 'decision', 'page']);
  answers[2]();
  await loaded;
});
