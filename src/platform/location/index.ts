export { location } from './location';
export { isLocationRefusal, LocationError } from './types';
export type { LocationFailure, LocationRefusal, Position } from './types';
