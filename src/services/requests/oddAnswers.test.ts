/*
 * Checks how answers of an odd form are mended, read or turned down. A mocked transport hands
 * records to `send`, which passes them through `mendFields` unless they are wanted as received.
 * Lists go straight to `readList`, `readEntries` and `listIn`, without a call. One test reads the
 * type sources from disk, to keep the names in `readers` in step with them.
 */
import { readdirSync, readFileSync } from 'node:fs';
import path from 'node:path';
import { http } from '@/session';
import { listIn, readEntries, readList, send } from '.';
import { readers } from './mendFields';

it.each([
  ['a number for a text', { relation: 7 }, { relation: '7' }],
  ['a text for a number', { remaining: '5.50', totalLeaves: ' ' }, { remaining: 5.5 }],
  ['a text for a count', { totalCount: '14' }, { totalCount: 14 }],
  ['a word for a number', { remaining: 'many' }, {}],
  ['a record for a text, a number and a list', { siteName: {}, remaining: {}, shifts: {} }, {}],
  ['gaps', { siteName: null, remaining: null, shifts: null }, {}],
  ['nothing odd', { siteName: '', remaining: 0, totalCount: { NEW: 2 }, value: '7' }, { siteName: '', remaining: 0, totalCount: { NEW: 2 }, value: '7' }],
])('an answer with %s', async (_, sent, read) => {
  const data = { sites: [{ shifts: [sent] }] };
  // The copy is taken before the first call, so that mending in place would show: both calls get
  // the same `data`, and the second must still find it as it was sent.
  const received = structuredClone(data);
  jest.spyOn(http, 'request').mockResolvedValue({ data });
  expect((await send({ url: 'https://x.test' })).data).toEqual({ sites: [{ shifts: [read] }] });
  expect((await send({ url: 'https://x.test', isAsReceived: true })).data).toEqual(received);
});

test('every name in mendFields.ts is that of a field: one that was renamed is renamed there too', () => {
  const source = path.join(__dirname, '../..');
  const files = readdirSync(source, { recursive: true, encoding: 'utf8' }).filter((file) => /\btypes(\/\w+)?\.ts$/.test(file));
  const records = files.map((file) => readFileSync(path.join(source, file), 'utf8')).join('\n');
  // A name passes when "name:" or "name?:" stands somewhere in those sources. Comparing with an
  // empty list makes a failure print the names that are left over.
  expect([...readers.keys()].filter((name) => !new RegExp(`\\b${name}\\??:`).test(records))).toEqual([]);
});

describe('a list', () => {
  const good = { _id: 'one', note: null };
  const found = [{ _id: 'one' }];

  it.each([
    ['with odd entries', [null, {}, 7, good], found, found],
    ['that is empty', [], [], []],
    ['of gaps', [null], [], []],
    ['in which nothing can be read', [{ id: 'one' }], 'fails', []],
    ['that is none', { 0: good }, 'fails', 'fails'],
  ])('%s', (_, list, answer, inRecord) => {
    const tried = (read: typeof readList) => {
      try {
        return read<typeof good>(list, '_id');
      } catch {
        return 'fails';
      }
    };
    // The two readers part only at `[{ id: 'one' }]`: its one entry lacks `_id`, so `readEntries`
    // gives an empty list and `readList` throws. `[null]` passes in both, as a gap doesn't count
    // as an entry.
    expect([tried(readList), tried(readEntries)]).toEqual([answer, inRecord]);
  });

  it('inside a record may be anything', () => {
    for (const odd of [undefined, null, {}, 'text', [null]]) expect(listIn(odd as [])).toEqual([]);
  });
});
