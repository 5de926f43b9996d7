export { appControl } from './app';
