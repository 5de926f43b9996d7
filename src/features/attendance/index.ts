export { getInRadiusSiteData, getOutRadiusSiteData, getSiteDetails } from './dashboardActions';
export { Search, type SearchResult } from './siteSearch/Search';
export type { StatusScreenParams } from './marking/markings';
