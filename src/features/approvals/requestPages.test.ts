import { isLastPage, joinPage, nextPageOf } from './requestPages';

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
