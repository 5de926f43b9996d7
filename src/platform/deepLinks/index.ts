export { deepLinks } from './deepLinks';
