export { getFormattedFilter } from './formatters/employees';
export {
  getSeparationRequestCount,
  getSeparationRequestList,
  type SeparationCounts,
} from './service/separations';
export type { EmpProfileDetails, SeparatingEmployee, SiteOrShift, TagRecord } from './types';
