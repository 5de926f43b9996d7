/*
 * Renders the native view against a fake disk and downloads that are settled by hand. `answer`
 * settles the oldest pending download, so a test decides whether it ends before or after the view
 * has left. The disk and the pending downloads are shared, so a test that left either filled would
 * disturb the next one.
 */
import { act, render, screen } from '@testing-library/react-native';
import { PdfView } from './PdfView.native';

/**
 * Jest hoists the `jest.mock` factories above these lines and lets them use outer variables only
 * if their names begin with `mock`.
 */
const mockDisk = new Set<string>();
const mockFetching: { settle: (isGood: boolean) => void }[] = [];

jest.mock('react-native-pdf-renderer', () => 'Pages');
jest.mock('expo-file-system', () => {
  class Entry {
    uri: string;
    constructor(...parts: (string | Entry)[]) {
      this.uri = parts.map((part) => (typeof part === 'string' ? part : part.uri)).join('/');
    }
    exists = true;
    create() {}
    /**
     * Deleting a folder drops the stored addresses that begin with its own, so the file inside
     * goes too.
     */
    delete = () => mockDisk.forEach((uri) => uri.startsWith(this.uri) && mockDisk.delete(uri));
    static downloadFileAsync = (_: string, file: Entry) =>
      new Promise((resolve, reject) => {
        // The comma expression first stores the address and then resolves with the file, as if the
        // download had just written it.
        const settle = (isGood: boolean) => (isGood ? resolve((mockDisk.add(file.uri), file)) : reject(new Error('404')));
        mockFetching.push({ settle });
      });
  }
  return { File: Entry, Directory: Entry, Paths: { cache: 'file:///cache' } };
});

const onLoad = jest.fn();
const onError = jest.fn();
const view = (address: string) => <PdfView address={address} label="Card" onLoad={onLoad} onError={onError} />;
const answer = (isGood: boolean) => act(async () => mockFetching.shift()!.settle(isGood));
const shown = () => screen.UNSAFE_queryByType('Pages' as never)?.props.source;

beforeEach(() => onError.mockClear());

test('a document shows once it is fetched, and leaves nothing on the phone', async () => {
  render(view('https://cards.test/a.pdf'));
  expect([shown(), onLoad.mock.calls.length]).toEqual([undefined, 0]);
  await answer(true);
  expect(onLoad).toHaveBeenCalledTimes(1);
  expect(mockDisk).toContain(shown());
  screen.unmount();
  expect(mockDisk.size).toBe(0);
});

test('one that comes after the view was left is removed, and no failure is told of it', async () => {
  render(view('https://cards.test/a.pdf'));
  screen.rerender(view('https://cards.test/b.pdf'));
  // This settles a.pdf, whose effect the new address has already cleaned up. b.pdf is still
  // pending, so nothing may show.
  await answer(true);
  expect([shown(), mockDisk.size]).toEqual([undefined, 0]);
  screen.unmount();
  await answer(false);
  expect(onError).not.toHaveBeenCalled();
});

test('what can not be fetched is told of', async () => {
  render(view('https://cards.test/a.pdf'));
  await answer(false);
  expect(onError).toHaveBeenCalledTimes(1);
});
