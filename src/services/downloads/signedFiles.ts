import { warn } from '@/platform/warn';
import { findSaved, openFile, saveFile, type FileRequest, type SavedFile } from './savedFiles';
import { tellFailedDownload } from './tellFailedDownload';

/** Called once, however the download ends: with the file, unless it has failed. */
type OnCompletion = (saved?: SavedFile) => void;

interface S3File extends Omit<FileRequest, 'url' | 'notice'> {
  s3SignedURL: string;
  onCompletion?: OnCompletion;
}

interface SignedFile {
  signedUrl: string;
  filename: string;
  id?: string;
  onCompletion?: OnCompletion;
}

const requestOf = ({ s3SignedURL, onCompletion, ...file }: S3File): FileRequest => ({
  ...file,
  url: s3SignedURL,
  notice: `${file.name} has been downloaded successfully.`,
});

/** A saved file that nothing can show still lies among the downloads. */
const show = (file: SavedFile) =>
  openFile(file).catch((error: Error) =>
    file.isInDownloads ? warn('A file could not be shown', error) : tellFailedDownload(error),
  );

/** A second tap waits for the same file, which opens once. */
const opened = new WeakSet<SavedFile>();

/** Tells a failure by itself; `saveFile` leaves that to its caller. */
async function attempt(file: S3File, shouldOpen: (saved: SavedFile) => boolean): Promise<SavedFile | undefined> {
  const saved = await saveFile(requestOf(file)).catch((error) => void tellFailedDownload(error));
  file.onCompletion?.(saved);
  if (!saved || !shouldOpen(saved) || opened.has(saved)) return saved;
  opened.add(saved);
  await show(saved);
  return saved;
}

/** Saves a file. Ends with the download, and gives the file unless it has failed. */
export const downloadS3File = (file: S3File) => attempt(file, ({ isInDownloads }) => !isInDownloads);

/** Shows a file, saving it first unless it was saved since the sign-in. Doesn't wait for the download. */
export async function downloadFileShare(file: S3File): Promise<void> {
  const saved = await findSaved(requestOf(file));
  if (!saved) return void attempt(file, () => true);
  file.onCompletion?.(saved);
  await show(saved);
}

export const downloadS3PDFFile = ({ signedUrl, filename, id, onCompletion }: SignedFile, onDone = onCompletion) =>
  downloadS3File({
    s3SignedURL: signedUrl,
    name: filename,
    mimeType: 'application/pdf',
    extension: '.pdf',
    id,
    onCompletion: onDone,
  });

export const downloadFile = (
  { signedUrl, filename, fileType, id, onCompletion }: SignedFile & { fileType?: string },
  onDone = onCompletion,
) => downloadFileShare({ s3SignedURL: signedUrl, name: filename, mimeType: fileType, id, onCompletion: onDone });
