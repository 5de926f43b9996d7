export { crypto } from './crypto';
export { toHex } from './hex';
