export { getFormattedFilter } from './formatters/employees';
export { getSeparationRequestCount, getSeparationRequestList } from './service/separations';
export type { SiteOrShift } from './types';
