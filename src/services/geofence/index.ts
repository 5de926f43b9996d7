export { getDistanceFromLatLonInM } from './distance';
export { checkIfHelpAndSupportEnabled, isHelpAndSupportEnabled } from './helpArea';
export { getLatLong, verifyLocation } from './verifyLocation';
