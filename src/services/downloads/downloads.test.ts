/*
 * Checks file names, media types and the whole way of a download, with the phone's files, dialogs,
 * permissions and the session replaced by mocks. What has been saved is remembered in module
 * state, so each test begins with a sign-out that empties it. The counts of `download` and `open`
 * then tell whether a document was fetched or taken from what was saved.
 */
import { dialogs } from '@/platform/dialogs';
import { files } from '@/platform/files';
import { downloadFile, downloadS3File, downloadS3PDFFile, findSaved, mediaTypeOf, saveFile } from '.';
import { fileNameOf } from './fileNames';

jest.mock('@/platform/files', () => ({ files: { download: jest.fn(), exists: jest.fn(), open: jest.fn() } }));
jest.mock('@/platform/dialogs', () => ({ dialogs: { toast: jest.fn() } }));
jest.mock('@/platform/permissions', () => ({ permissions: { check: async () => true, request: async () => true } }));
jest.mock('@/session', () => ({
  session: {
    // Hands the work through unchanged, so no session cuts a download short here.
    during: (work: Promise<unknown>) => work,
    watch: () => () => true,
    listen: ({ onEnded }: { onEnded(): void }) => void (mockSignOut = onEnded),
  },
}));
/**
 * Jest lifts the mocks above the imports and lets their factories use outer variables only if the
 * names begin with `mock`.
 */
let mockSignOut: () => void;

const [download, exists, open] = [files.download, files.exists, files.open].map((each) => jest.mocked(each as jest.Mock));
const signedUrl = 'https://files.test/1/letter.pdf?signature=a';

beforeEach(() => {
  mockSignOut();
  jest.spyOn(console, 'warn').mockImplementation();
  download.mockReset().mockImplementation(async ({ fileName }) => ({ path: `/downloads/${fileName}`, isInDownloads: true }));
  exists.mockReset().mockResolvedValue(true);
  open.mockReset().mockResolvedValue(undefined);
});

// The path loses its query, its slashes become "-", and the leading dots and dashes go, which
// leaves "etc-letter.pdf". The long name has 304 characters: the first 60 and the last 10 are
// kept, so 66 times "x" and ".pdf".
it.each([
  ['Payslip March 2027', '.pdf', 'Payslip March 2027.pdf'],
  ['../../etc/letter.pdf?signature=a/b', '', 'etc-letter.pdf'],
  ['health Card', '.jpg?signature=a', 'health Card.jpg'],
  ['वेतन पर्ची', '.pdf', 'वेतन पर्ची.pdf'],
  ['fdp.\u202etxt\u0000\n', '', 'fdp.txt'],
  ['..', '', 'Document'],
  [`${'x'.repeat(300)}.pdf`, '', `${'x'.repeat(66)}.pdf`],
])('calls %j with %j a plain name', (name, extension, fileName) => {
  expect(fileNameOf(name, extension)).toBe(fileName);
});

it.each([
  ['pdf', 'application/pdf'],
  ['.JPG', 'image/jpeg'],
  ['html', 'application/octet-stream'],
  ['svg', 'application/octet-stream'],
])('takes %s for %s', (ending, type) => expect(mediaTypeOf(ending)).toBe(type));

it('saves a PDF under its name, and never as a type that a browser runs', async () => {
  const onCompletion = jest.fn();
  await downloadS3PDFFile({ signedUrl, filename: 'Payslip', onCompletion });
  // "text/html" is not among the known types and "Document" has no ending, so the general binary
  // type is left.
  await downloadS3File({ s3SignedURL: signedUrl, name: 'Document', mimeType: 'text/html', onCompletion });
  expect(download.mock.calls.map(([{ fileName, mimeType, notice }]) => [fileName, mimeType, notice])).toEqual([
    ['Payslip.pdf', 'application/pdf', 'Payslip has been downloaded successfully.'],
    ['Document', 'application/octet-stream', 'Document has been downloaded successfully.'],
  ]);
  expect(onCompletion).toHaveBeenCalledTimes(2);
  expect(open).not.toHaveBeenCalled();
});

/**
 * Resolves after the promise callbacks that are already waiting, so that work nobody awaits can
 * finish before the counts are read.
 */
const settle = () => new Promise(setImmediate);
const letter = { signedUrl, filename: 'letter.pdf', fileType: 'application/pdf' };

it('fetches a document once for two taps, and opens what it has saved until the sign-out', async () => {
  // The second call starts while the first is still running, and shares its promise.
  await Promise.all([downloadFile(letter), downloadFile(letter)]);
  await settle();
  expect([download, open].map(({ mock }) => mock.calls.length)).toEqual([1, 1]);

  const onDone = jest.fn();
  // Only the query differs, and it is no part of a document's key: the file is opened a second
  // time but not fetched.
  await downloadFile({ ...letter, signedUrl: signedUrl.replace('=a', '=b') }, onDone);
  expect([download, open, onDone].map(({ mock }) => mock.calls.length)).toEqual([1, 2, 1]);
  // Another path makes another document, even under the same name.
  await downloadFile({ ...letter, signedUrl: signedUrl.replace('/1/', '/2/') });
  await settle();
  expect(download).toHaveBeenCalledTimes(2);

  // The document is still remembered, but its file is gone from the phone, so it is fetched again.
  exists.mockResolvedValue(false);
  await downloadFile(letter);
  await settle();
  expect(download).toHaveBeenCalledTimes(3);
  exists.mockResolvedValue(true);
  // The file exists again, so only the emptied memory can cause the fourth download.
  mockSignOut();
  await downloadFile(letter);
  await settle();
  expect(download).toHaveBeenCalledTimes(4);
});

it('knows a document by its id, whatever its address', async () => {
  await saveFile({ id: 'document-1', name: 'Letter', url: 'https://files.test/a' });
  expect(await findSaved({ id: 'document-1', name: 'Letter', url: 'https://files.test/b' })).toBeDefined();
  expect(await findSaved({ id: 'document-2', name: 'Letter', url: 'https://files.test/a' })).toBeUndefined();
});

it('tells of a failed download, fetches nothing but http, and tries again', async () => {
  const onCompletion = jest.fn();
  // Refused before anything reaches `files.download`.
  await downloadS3File({ s3SignedURL: 'javascript:alert(1)', name: 'x', onCompletion });
  expect(download).not.toHaveBeenCalled();
  download.mockRejectedValueOnce(new Error('Network Error'));
  expect(await downloadS3File({ s3SignedURL: signedUrl, name: 'x', onCompletion })).toBeUndefined();
  expect(await downloadS3File({ s3SignedURL: signedUrl, name: 'x', onCompletion })).toBeDefined();
  // Called after failures too: two failed and one went well, while only the failures show a toast.
  expect(onCompletion).toHaveBeenCalledTimes(3);
  expect(dialogs.toast).toHaveBeenCalledTimes(2);
});

it('shows a file at once where the phone keeps apps out of the downloads', async () => {
  // Outside the downloads folder the person couldn't find the file, so it is opened without being
  // asked for.
  download.mockResolvedValue({ path: '/cache/x', isInDownloads: false });
  await downloadS3File({ s3SignedURL: signedUrl, name: 'x' });
  expect(open).toHaveBeenCalledWith('/cache/x', 'application/octet-stream');
});
