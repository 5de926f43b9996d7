export { appControl } from './app';
export type { AppControl, AppState } from './types';
