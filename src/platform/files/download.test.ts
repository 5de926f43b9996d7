import { files } from './files.native';

const mockDisk = new Map<string, string>();
let mockIsFolderClosed = false;

jest.mock('expo-intent-launcher', () => ({}));
jest.mock('expo-sharing', () => ({}));
jest.mock('expo-file-system', () => {
  class Entry {
    uri: string;
    constructor(...parts: (string | Entry)[]) {
      this.uri = parts.map((part) => (typeof part === 'string' ? part : part.uri)).join('/');
    }
    get exists() {
      return mockDisk.has(this.uri);
    }
    create() {}
    rename(name: string) {
      const content = mockDisk.get(this.uri)!;
      mockDisk.delete(this.uri);
      this.uri = this.uri.replace(/[^/]*$/, name);
      mockDisk.set(this.uri, content);
    }
    /** Outside its own folders an app may write to a folder, but not to a file that isn't there. */
    async copy(to: Entry) {
      if (mockIsFolderClosed || !(to instanceof Directory)) throw new Error("Missing 'WRITE' permission");
      const target = `${to.uri}/${this.uri.split('/').at(-1)}`;
      if (mockDisk.has(target)) throw new Error('Destination already exists');
      mockDisk.set(target, mockDisk.get(this.uri)!);
    }
    static async downloadFileAsync(url: string, file: Entry) {
      if (file.exists) throw new Error('already there');
      mockDisk.set(file.uri, url);
      return file;
    }
  }
  class Directory extends Entry {}
  return { File: Entry, Directory, Paths: { cache: 'file:///cache' } };
});

const save = (url: string, fileName = 'Letter.v2.pdf') => files.download({ url, fileName, mimeType: 'application/pdf' });
const downloads = () => [...mockDisk].flatMap(([path, url]) => (path.includes('/Download/') ? [[path.split('/').at(-1), url]] : []));

it('keeps files of one name apart, also those that come at once', async () => {
  const saved = await Promise.all([save('a'), save('b'), save('c', 'Letter')]);
  await save('d', 'Letter');
  expect(downloads()).toEqual([
    ['Letter.v2.pdf', 'a'],
    ['Letter.v2 (1).pdf', 'b'],
    ['Letter', 'c'],
    ['Letter (1)', 'd'],
  ]);
  expect(saved.map(({ path }) => mockDisk.get(`file://${path}`))).toEqual(['a', 'b', 'c']);
  expect(saved.map(({ fileName }) => fileName)).toEqual(['Letter.v2.pdf', 'Letter.v2 (1).pdf', 'Letter']);
});

it('still has the file where the folder is closed to apps', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  mockIsFolderClosed = true;
  const { path, isInDownloads } = await save('e');
  expect([mockDisk.get(`file://${path}`), isInDownloads]).toEqual(['e', false]);
});
