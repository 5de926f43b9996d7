import { setKeyTranslate } from '@/languages';
import { files } from '@/platform/files';
import { permissions } from '@/platform/permissions';
import { warn } from '@/platform/warn';
import { session } from '@/session';
import { requestReadWrite } from '../permissions';
import { isWebAddress } from '../webAddress';
import { fileNameOf } from './fileNames';
import { chooseMediaType } from './mediaTypes';

export interface FileRequest {
  /** A signed address: it is fetched without the token. */
  url: string;
  /** The name that the person sees. */
  name: string;
  /** Put behind the name, such as ".pdf". */
  extension?: string;
  mimeType?: string;
  /** Tells the document from others. Without it its name and address do. */
  id?: string;
  /** What the phone says when the file is there. */
  notice?: string;
  /** Takes the place of what the app has saved under that name before. */
  replacesOlder?: boolean;
}

export interface SavedFile {
  path: string;
  /** The name under which the file lies in the folder. */
  fileName: string;
  mimeType: string;
  /** False where the phone keeps apps out of the folder: only `openFile` leads to the file then. */
  isInDownloads: boolean;
}

/** Since the sign-in, by document. */
const saved = new Map<string, SavedFile>();
const onTheWay = new Map<string, Promise<SavedFile>>();

session.listen({
  onEnded() {
    saved.clear();
    onTheWay.clear();
  },
});

const documentOf = ({ id, url, name, extension }: FileRequest) =>
  id ? `id ${id}` : `${fileNameOf(name, extension)} ${url.split(/[?#]/)[0]}`;

async function fetchFile({ url, name, extension, mimeType: named, replacesOlder, notice }: FileRequest): Promise<SavedFile> {
  const isWanted = session.watch();
  if (!isWebAddress(url)) throw new Error('Only http and https addresses can be downloaded');
  await requestReadWrite();
  const fileName = fileNameOf(name, extension);
  const mimeType = chooseMediaType(fileName, named);
  const file = await files.download({
    url,
    fileName,
    mimeType,
    notice: notice ?? setKeyTranslate('fendra_app.document_center.document_downloaded_successfully'),
    replacesOlder,
    isWanted,
  });
  if (!file.isInDownloads) void askForFolder();
  return { ...file, mimeType };
}

/** Asks for the right to write into the folder, which the next download then uses. */
const askForFolder = () =>
  permissions
    .request('storage', {
      title: setKeyTranslate('fendra_app.document_center.we_need_storage_access'),
      message: setKeyTranslate('fendra_app.document_center.so_you_can_download'),
      buttonNeutral: setKeyTranslate('fendra_app.document_center.ask_me_later'),
      buttonNegative: setKeyTranslate('fendra_app.document_center.cancel'),
      buttonPositive: setKeyTranslate('fendra_app.document_center.ok'),
    })
    .catch((error) => warn('The storage could not be asked for', error));

/** Saves a file among the person's downloads; one that is on its way isn't fetched twice. Fails as the download does. */
export function saveFile(request: FileRequest): Promise<SavedFile> {
  const document = documentOf(request);
  const running = onTheWay.get(document);
  if (running) return running;
  const fetching = session
    .during(fetchFile(request))
    .then((file) => {
      saved.set(document, file);
      return file;
    })
    .finally(() => onTheWay.delete(document));
  onTheWay.set(document, fetching);
  return fetching;
}

/** The document as it was saved since the sign-in, if it is still there. */
export async function findSaved(request: FileRequest): Promise<SavedFile | undefined> {
  const file = saved.get(documentOf(request));
  return file && (await files.exists(file.path)) ? file : undefined;
}

/** Shows a saved file in the system's viewer. */
export const openFile = ({ path, mimeType }: SavedFile) => files.open(path, mimeType);
