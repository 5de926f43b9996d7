export { connectivity } from './connectivity';
export { probing } from './probing';
export type { Connectivity, ConnectivityReport, ProbeSettings } from './types';
