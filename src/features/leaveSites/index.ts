/** The sites at which an employee can take a leave or an optional holiday. */
export { getEmpSiteList, needEmpSiteList } from './service';
export { SiteField } from './SiteField';
export { useSites } from './useSites';
