/*
 * Drives the hook through questions whose answers the test releases by hand, so it can look at the
 * time before an answer and let answers arrive out of order. The hook's module keeps its faces
 * between tests; ending the mocked session empties them.
 */
import { act, renderHook } from '@testing-library/react-native';
import { http } from '@/session';
import { forgetEmpFaceRegImage, useEmpFaceRegImage } from './useEmpFaceRegImage';

const standIn = 7;
const send = jest.spyOn(http, 'request');
let mockEndSession: () => void;

jest.mock('@/session', () => ({
  http: { request: jest.fn() },
  session: {
    tokens: () => ({ access_token: 'token' }),
    // The hook's module calls this once while it is imported, which hands the test its `onEnded`.
    listen: ({ onEnded }: { onEnded(): void }) => void (mockEndSession = onEnded),
  },
}));

/** Each question in its order; the answers come when the test says so. */
let answers: ((bytes: string) => Promise<void>)[];

beforeEach(() => {
  answers = [];
  send.mockReset().mockImplementation(
    () =>
      new Promise((resolve, reject) => {
        // An empty text makes the question fail with an error.
        answers.push((text) =>
          act(async () => (text ? resolve({ data: new TextEncoder().encode(text).buffer }) : reject(new Error('404')))),
        );
      }),
  );
  jest.spyOn(console, 'warn').mockImplementation();
  act(() => mockEndSession());
});

const show = (path?: string) => renderHook(() => useEmpFaceRegImage(path, standIn)).result;
const pictureOf = (text: string) => ({ uri: `data:image/jpeg;base64,${btoa(text)}` });

it('asks once for a face, with the token alone, and shows the stand-in meanwhile', async () => {
  // The first hook's question is noted under the path, so the second asks nothing; the third has
  // no path to ask for.
  const shown = [show('faces/asha.jpg'), show('faces/asha.jpg'), show()];
  expect(shown.map(({ current }) => current)).toEqual([standIn, standIn, standIn]);
  await answers[0]('face');
  expect([...shown, show('faces/asha.jpg')].map(({ current }) => current)).toEqual([
    pictureOf('face'),
    pictureOf('face'),
    standIn,
    pictureOf('face'),
  ]);
  expect(send).toHaveBeenCalledTimes(1);
  expect(send.mock.calls[0][0]).toMatchObject({
    url: expect.stringMatching(/\/platform\/faces\/asha\.jpg$/),
    headers: { Authorization: 'token' },
  });
});

it('fetches a forgotten path afresh, whatever the older question brings', async () => {
  const shown = show('faces/asha.jpg');
  act(() => forgetEmpFaceRegImage('faces/asha.jpg'));
  // Forgetting made the mounted hook ask again, so `answers[1]` is the newer question. The older
  // answer comes last and is dropped, as its symbol no longer stands under the path.
  await answers[1]('new');
  await answers[0]('old');
  expect(shown.current).toEqual(pictureOf('new'));
});

it('keeps the stand-in after a failure and asks again at the next look', async () => {
  const shown = show('faces/asha.jpg');
  await answers[0]('');
  // The failure is kept as null, which isn't unknown to the mounted hook, so it doesn't ask in a
  // loop; a newly mounted one does ask.
  expect([shown.current, answers.length]).toEqual([standIn, 1]);
  show('faces/asha.jpg');
  await answers[1]('face');
  expect(shown.current).toEqual(pictureOf('face'));
});

it('keeps nothing for the next person', async () => {
  show('faces/asha.jpg');
  await answers[0]('face');
  act(() => mockEndSession());
  expect(show('faces/asha.jpg').current).toBe(standIn);
});
