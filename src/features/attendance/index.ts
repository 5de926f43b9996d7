export { getInRadiusSiteData, getOutRadiusSiteData, getSiteDetails } from './dashboardActions';
