export { watchRefusedCaptures } from './marking/refusedCaptures';
