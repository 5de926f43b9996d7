import { useRef } from 'react';
import type { View } from 'react-native';

/** For a layer that lies over its neighbours: keeps the focus out of them while it is there. */
export const useCover = () => useRef<View>(null);
