/*
 * Tests the browser's `download` with a faked `fetch` and page: a file that can't be read, a site
 * out of reach, and files that are saved.
 */
import type { Files } from './types';

const { files } = jest.requireActual<{ files: Files }>('./files.web');
const request = { url: 'https://other.test/letter.pdf?signature=a', fileName: 'letter.pdf', mimeType: 'application/pdf', notice: 'Saved', isWanted: () => true };
const unreadable = new TypeError('Failed to fetch');

test('what another site lets nobody read is left to be opened, and not taken for saved', async () => {
  // The first fetch fails as it does when another site forbids reading. The opaque answer to the
  // second shows only that the site is there, so the result is the address itself.
  global.fetch = jest.fn().mockRejectedValueOnce(unreadable).mockResolvedValueOnce({ type: 'opaque' });
  const { path, isInDownloads } = await files.download(request);
  expect([path, isInDownloads, await files.exists(path)]).toEqual([request.url, false, false]);
});

test('a site that nobody reaches is a failure', async () => {
  // Here each fetch fails, so nothing shows that the site exists, and the error comes out.
  global.fetch = jest.fn().mockRejectedValue(unreadable);
  await expect(files.download(request)).rejects.toThrow(unreadable);
});

test('files of one name are kept apart, and nobody gets those of whoever has left', async () => {
  const link = { click: jest.fn(), remove: jest.fn() };
  // Each created element is this one `link`, so it shows what the latest save left on it.
  Object.assign(global, { document: { createElement: () => link, body: { append: jest.fn() } } });
  URL.createObjectURL = jest.fn().mockReturnValueOnce('blob:1').mockReturnValueOnce('blob:2');
  global.fetch = jest.fn().mockResolvedValue({ ok: true, blob: async () => new Blob(['x'], { type: 'application/pdf' }) });
  const saved = [await files.download(request), await files.download(request)];
  // The number goes before the extension, so the second file keeps its type.
  expect(saved.map(({ fileName }) => fileName)).toEqual(['letter.pdf', 'letter (1).pdf']);
  expect(link).toMatchObject({ href: 'blob:2', download: 'letter (1).pdf' });
  await expect(files.download({ ...request, isWanted: () => false })).rejects.toThrow('Nobody');
  // Still two clicks: the unwanted download saved nothing.
  expect(link.click).toHaveBeenCalledTimes(2);
});
