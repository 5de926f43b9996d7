export type { Destination } from './types';
export { useOpenDestination } from './useOpenDestination';
export { useParams } from './useParams';
export { usePush } from './usePush';
export { useReplace } from './useReplace';
