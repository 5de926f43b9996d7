export { location } from './location';
export { LocationError } from './types';
export type { Location, LocationFailure, Position } from './types';
