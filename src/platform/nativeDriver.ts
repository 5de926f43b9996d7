import { Platform } from 'react-native';

/** Whether a phone moves things by itself; a browser has nothing for it. */
export const useNativeDriver = Platform.OS !== 'web';
