export { orientation } from './orientation';
export type { Orientation } from './types';
