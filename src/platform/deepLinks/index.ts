export { deepLinks } from './deepLinks';
export type { DeepLinkEvent, DeepLinks } from './types';
