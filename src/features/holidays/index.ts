export type { HolidayRecord } from './types';
