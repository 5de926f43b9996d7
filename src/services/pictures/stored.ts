import { files } from '@/platform/files';

export const teamPrefix = 'teamsEmpPic';

export const removeFile = (path: string) =>
  files.remove(path).catch((error: Error) => console.warn('A picture could not be deleted', error.message));

export const storedOf = async ({ prefix }: { prefix: string }) =>
  (await files.listDocuments()).filter((name) => name.startsWith(`${prefix}-`)).map(files.documentPath);
