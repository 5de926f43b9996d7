export { connectivity } from './connectivity';
export type { Connectivity, ConnectivityReport, ProbeSettings } from './types';
