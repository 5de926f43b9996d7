import { Linking } from 'react-native';
import type { Links } from './types';

// Android hides the apps behind these from canOpenURL, though every phone has them.
const alwaysThere = /^(https?|tel|mailto):/i;

export const links: Links = {
  canOpen: async (url) => alwaysThere.test(url) || Linking.canOpenURL(url).catch(() => false),
  open: async (url) => {
    await Linking.openURL(url);
  },
  initial: () => Linking.getInitialURL(),
  onOpened(listener) {
    const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
    return () => subscription.remove();
  },
};
