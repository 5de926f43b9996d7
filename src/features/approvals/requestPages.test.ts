import { createPageTurns, isLastPage, joinPage, nextPageOf } from './requestPages';

const requestsFrom = (first: number, count: number) => Array.from({ length: count }, (_, index) => ({ uuid: `${first + index}` }));

test('25 requests are all seen, and once each, with decisions in between', () => {
  let waiting = requestsFrom(1, 25);
  let rows: { uuid: string }[] = [];
  const decided = new Set<string>();
  const decide = (...uuids: string[]) => {
    uuids.forEach((uuid) => decided.add(uuid));
    waiting = waiting.filter(({ uuid }) => !decided.has(uuid));
  };
  const load = () => {
    const page = nextPageOf(rows.filter(({ uuid }) => !decided.has(uuid)).length);
    const answer = waiting.slice((page - 1) * 10, page * 10);
    rows = joinPage(rows, answer);
    return isLastPage(answer);
  };
  expect(load()).toBe(false);
  decide('1', '2', '3');
  expect(load()).toBe(false);
  expect(rows).toEqual(requestsFrom(1, 13));
  decide('11');
  while (!load());
  expect(rows).toEqual(requestsFrom(1, 25));
});

test('a page that a decision meets on its way is dropped, and asked again after it', async () => {
  const log: string[] = [];
  const { askPage, decide } = createPageTurns(() => log.push('dropped'));
  let answerPage = () => undefined as void;
  const page = () => new Promise<void>((resolve) => (log.push('page'), (answerPage = resolve)));
  let answerDecision = () => undefined as void;
  void askPage(page);
  const decided = decide(() => new Promise<void>((resolve) => (log.push('decision'), (answerDecision = resolve))));
  answerPage();
  await Promise.resolve();
  expect(log).toEqual(['page', 'dropped', 'decision']);
  answerDecision();
  await decided;
  expect(log.at(-1)).toBe('page');

  answerPage();
  await new Promise(setImmediate);
  await decide(async () => log.push('second decision'));
  expect(log.at(-1)).toBe('second decision');
});
