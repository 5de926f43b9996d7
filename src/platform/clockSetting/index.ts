export { clockSetting } from './clockSetting';
