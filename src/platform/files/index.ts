export { files } from './files';
export type { DownloadRequest, Files } from './types';
