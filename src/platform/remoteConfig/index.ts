export { remoteConfig } from './remoteConfig';
