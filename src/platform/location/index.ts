export { location } from './location';
export { LocationError } from './types';
export type { Location, LocationFailure, LocationRefusal, Position } from './types';
