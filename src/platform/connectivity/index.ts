export { connectivity } from './connectivity';
export { probing } from './probing';
