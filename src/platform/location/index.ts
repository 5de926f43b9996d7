export { location } from './location';
export { isLocationRefusal, LocationError } from './types';
export type { Location, LocationFailure, LocationRefusal, Position } from './types';
