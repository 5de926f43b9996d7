import { files } from '@/platform/files';
import { warn } from '@/platform/warn';

const dataAddress = (base64: string) => `data:image/jpeg;base64,${base64}`;

/** A stored picture as the attendance service takes it; undefined when it is gone or empty. */
export async function readPicture(path: string): Promise<string | undefined> {
  const base64 = (await files.exists(path)) ? await files.readBase64(path) : '';
  return base64 ? dataAddress(base64) : undefined;
}

/** One entry a path, in their order; an empty text stands for a picture that can't be read. */
export async function getImagePathToBase64({
  imagePaths,
}: {
  imagePaths?: readonly string[];
}): Promise<string[] | undefined> {
  if (!imagePaths?.length) return undefined;
  return Promise.all(
    imagePaths.map((path) =>
      readPicture(path).then(
        (picture) => picture ?? '',
        (error: Error) => {
          warn('Error reading file', error);
          return '';
        },
      ),
    ),
  );
}

/** Writes received bytes as a picture of the kind that the prefix names, and gives its path. */
export async function arrayBufferToJpg(bytes: ArrayBuffer, prefix: string): Promise<string> {
  const path = files.documentPath(`${prefix}-${Math.random()}.jpg`);
  await files.writeBytes(path, bytes);
  return path;
}

/** Deletes, in the background, the stored pictures whose names contain the text. */
export function removeAllStoredImages(namePart: string): void {
  if (!namePart) return;
  const warnOfPicture = (error: unknown) => warn('Stored pictures could not be deleted', error);
  files.listDocuments().then((names) => {
    for (const name of names) if (name.includes(namePart)) files.remove(files.documentPath(name)).catch(warnOfPicture);
  }, warnOfPicture);
}
