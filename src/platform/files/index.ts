export { files } from './files';
export type { Downloaded, Files } from './types';
