/*
 * Checks `holds`, which compares a record with what was sent, and `sendChange`, which relies on it
 * when a call brings no answer. The transport and the proof's `read` are both mocked, so each case
 * sets how the call ends and what the record holds when read again.
 */
import { AxiosError, CanceledError } from 'axios';
import { http } from '@/session';
import { holds, sendChange } from '.';

// Each row gives the record held, then what was sent. Single values are compared as texts: 250 and
// "250" agree, while 25000 against undefined compares "25000" with "" and fails.
it.each<[string, unknown, unknown, boolean]>([
  ['the same beside other fields', { day: '2026-01-06', id: 7 }, { day: '2026-01-06' }, true],
  ['another day', { day: '2026-01-06' }, { day: '2026-01-26' }, false],
  ['a number as a text', { form: { amount: '250' } }, { form: { amount: 250 } }, true],
  ['another amount', { form: { amount: 25000 } }, { form: { amount: 250 } }, false],
  ['an amount where none was sent', { form: { amount: 25000 } }, { form: { amount: undefined } }, false],
  ['nothing in other forms', { reason: null }, { reason: '', amount: undefined }, true],
  ['a longer list', { tags: ['a', 'b'] }, { tags: ['a'] }, false],
  ['a list in another order', { tags: ['b', 'a'] }, { tags: ['a', 'b'] }, false],
  ['what was to be emptied', { form: { amount: 1 } }, { form: {} }, false],
  ['what was emptied', { form: null }, { form: {} }, true],
  ['nothing at all', undefined, { day: '2026-01-06' }, false],
])('a record with %s', (_, held, sent, isThere) => expect(holds(held, sent)).toBe(isThere));

it('takes a change for arrived only when the record holds it', async () => {
  const request = jest.spyOn(http, 'request');
  const read = jest.fn();
  const change = () => sendChange({ method: 'PUT', url: 'https://x.test' }, { sent: { day: 26 }, read });

  request.mockResolvedValueOnce({ data: 'done' });
  expect(await change()).toBe('done');
  expect(read).not.toHaveBeenCalled();

  const lost = new AxiosError('Network Error', 'ERR_NETWORK');
  // This refusal stays for the three calls that follow, so that only the outcome of `read`
  // differs: day 26 proves the change, day 6 doesn't, and a failed reading proves nothing. In the
  // last two cases the caller gets the first failure back.
  request.mockRejectedValue(lost);
  read.mockResolvedValueOnce({ day: 26 });
  expect(await change()).toBeUndefined();
  read.mockResolvedValueOnce({ day: 6 });
  await expect(change()).rejects.toBe(lost);
  read.mockRejectedValueOnce(lost);
  await expect(change()).rejects.toBe(lost);
});

it("asks nothing in the next person's name", async () => {
  jest.spyOn(http, 'request').mockRejectedValue(new CanceledError('The session has ended'));
  const read = jest.fn();
  // A cancelled call is thrown on before the proof is read, as the reading would be a call of its
  // own after the session's end.
  await expect(sendChange({ url: 'https://x.test' }, { sent: {}, read })).rejects.toThrow('ended');
  expect(read).not.toHaveBeenCalled();
});
