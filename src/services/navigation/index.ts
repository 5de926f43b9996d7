export type { Destination, RouteArguments } from './types';
export { useParams } from './useParams';
export { usePush } from './usePush';
export { useReplace } from './useReplace';
