export { icons, type IconName } from './icons';
export { loaders } from './loaders';
