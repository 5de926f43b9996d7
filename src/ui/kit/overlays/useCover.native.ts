import { useRef } from 'react';
import type { View } from 'react-native';

/** A phone is used by touch: there is no focus to keep out of what lies below. */
export const useCover = () => useRef<View>(null);
