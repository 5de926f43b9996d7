/*
 * Finds and deletes stored pictures; a failed deletion is only logged, so clean-ups that delete
 * several files carry on.
 */
import { files } from '@/platform/files';
import { warn } from '@/platform/warn';

export const teamPrefix = 'teamsEmpPic';

export const removeFile = (path: string) =>
  files.remove(path).catch((error) => warn('A picture could not be deleted', error));

export const storedOf = async ({ prefix }: { prefix: string }) =>
  (await files.listDocuments()).filter((name) => name.startsWith(`${prefix}-`)).map(files.documentPath);
