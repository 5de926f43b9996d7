export { files } from './files';
export type { Downloaded, DownloadRequest, Files } from './types';
