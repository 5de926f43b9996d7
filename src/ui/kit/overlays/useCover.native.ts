import { useRef } from 'react';
import type { View } from 'react-native';

/** For a layer that lies over its neighbours: what it covers can't be reached while it's there. */
export const useCover = () => useRef<View>(null);
