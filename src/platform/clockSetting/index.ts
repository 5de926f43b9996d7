export { clockSetting } from './clockSetting';
export type { ClockSetting } from './types';
