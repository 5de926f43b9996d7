/*
 * Checks when `doOnce` runs its work and when it gives the earlier result.
 */
import { doOnce } from './doOnce';

test('work is done once, and again after a failure or once it is told to forget', async () => {
  const work = jest.fn<Promise<number>, [forget: () => void]>();
  work.mockRejectedValueOnce(new Error('no network')).mockResolvedValueOnce(1).mockResolvedValueOnce(2);
  const result = doOnce(work);

  // Both calls get the same rejected promise, so one failure costs one run.
  await expect(Promise.all([result(), result()])).rejects.toThrow('no network');
  expect(work).toHaveBeenCalledTimes(1);
  expect([await result(), await result()]).toEqual([1, 1]);
  // The work's first argument is `forget`.
  work.mock.lastCall![0]();
  expect(await result()).toBe(2);
});
