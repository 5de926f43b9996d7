export { tapGuard } from './tapGuard';
