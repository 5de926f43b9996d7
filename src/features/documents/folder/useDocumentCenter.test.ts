/*
 * Runs the hook with its services mocked and checks what a press leads to: a fetch, an opened file
 * or a popup with the place. The first test goes through where a copy may lie, before and after
 * the press; the second checks that documents don't wait for each other.
 */
import { act, renderHook } from '@testing-library/react-native';
import { findSaved, openFile, saveFile } from '@/services/downloads';
import { useDocumentCenter, type Mode } from './useDocumentCenter';

// Always in focus, or the hook would stop before it opens a file or shows the popup.
jest.mock('@react-navigation/native', () => ({ useNavigation: () => ({ isFocused: () => true }) }));
jest.mock('@/languages', () => ({ useTranslate: () => (key: string) => key }));
jest.mock('@/services/dates', () => ({}));
jest.mock('@/services/downloads', () => ({ findSaved: jest.fn(), openFile: jest.fn(), saveFile: jest.fn() }));
jest.mock('@/services/events', () => ({ createEvent: jest.fn() }));
jest.mock('@/services/navigation', () => ({ useParams: () => ({ uniqueString: '7' }) }));
// The mock factory is hoisted above the imports, so it gets React through `requireActual`. The
// context's default value stands for a phone with a network, without which the hook refuses to
// fetch.
jest.mock('@/session', () => ({
  DeviceContext: jest.requireActual('react').createContext({ isConnected: true }),
  session: { during: (work: Promise<void>) => work },
}));
jest.mock('@/store', () => ({ useAppSelector: () => 'id' }));
jest.mock('@/store/selectors', () => ({ useRight: () => true }));
jest.mock('@/ui/kit/overlays/showAlertMessage', () => ({ showAlertMessage: jest.fn() }));
jest.mock('../service', () => ({ getDownloadLink: async () => 'https://files.test/1', markAsViewed: jest.fn() }));

/**
 * The name differs from the document's 'Letter', so the popup can be right only if it uses the
 * name that the download service reports.
 */
const inDownloads = { path: '/a', fileName: 'Letter6 (1).pdf', mimeType: 'application/pdf', isInDownloads: true };
const inApp = { ...inDownloads, isInDownloads: false };

// `known` is what the phone had before, `fetched` what a new download yields. In the second row
// the copy known to the app doesn't satisfy mode 'D', so one fetch follows; in the last, mode 'V'
// opens the same copy without any. Rows without `told` still check that no popup appears, since
// `toEqual` accepts a missing key only for undefined.
test.each<[string, Mode, object | undefined, object, { fetched: number; opened: number; told?: string }]>([
  ['saved before', 'D', inDownloads, inDownloads, { fetched: 0, opened: 0, told: 'Downloads/Letter6 (1).pdf' }],
  ['kept out of the downloads before', 'D', inApp, inDownloads, { fetched: 1, opened: 0, told: 'Downloads/Letter6 (1).pdf' }],
  ['kept out of the downloads now', 'D', undefined, inApp, { fetched: 1, opened: 1 }],
  ['kept out of the downloads, but only viewed', 'V', inApp, inApp, { fetched: 0, opened: 1 }],
])('a document %s is told of by its true place (%s)', async (_, mode, known, fetched, expected) => {
  jest.clearAllMocks();
  jest.mocked(findSaved as jest.Mock).mockResolvedValue(known);
  jest.mocked(saveFile as jest.Mock).mockResolvedValue(fetched);
  jest.mocked(openFile as jest.Mock).mockResolvedValue(undefined);
  const { result } = renderHook(useDocumentCenter);
  await act(() => result.current.downloadFile(mode, { documentId: '1', name: 'Letter', documentType: 'PDF' }));
  expect({
    fetched: jest.mocked(saveFile).mock.calls.length,
    opened: jest.mocked(openFile).mock.calls.length,
    told: result.current.popup?.location,
  }).toEqual(expected);
});

test('a slow document is fetched once and holds up no other', async () => {
  jest.clearAllMocks();
  jest.mocked(findSaved as jest.Mock).mockResolvedValue(undefined);
  // The first fetch never ends, which keeps document 1 on its way for the whole test; later ones
  // resolve at once.
  jest.mocked(saveFile as jest.Mock).mockReturnValueOnce(new Promise(() => undefined)).mockResolvedValue(inDownloads);
  const { result } = renderHook(useDocumentCenter);
  const press = (documentId: string) =>
    act(async () => {
      void result.current.downloadFile('D', { documentId, name: 'Letter', documentType: 'PDF' });
      // Lets the hook's chain of promises run as far as it can; awaiting the download itself would
      // hang on document 1.
      await new Promise(setImmediate);
    });
  await press('1');
  await press('1');
  await press('2');
  // Three presses, two fetches: the second press on document 1 is ignored while the first is
  // pending.
  expect(saveFile).toHaveBeenCalledTimes(2);
  expect(result.current).toMatchObject({ loading: true, popup: { location: `Downloads/${inDownloads.fileName}` } });
});
