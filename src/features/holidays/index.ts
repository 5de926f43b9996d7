export type { HolidayRecord } from '@/store/types';
