import type { ImageSourcePropType } from 'react-native';

/** Moving pictures for waiting: a turning ring, and a running bar for light and for dark grounds. */
export const loaders: Readonly<Record<'ring' | 'bar' | 'barOnDark', ImageSourcePropType>> = {
  ring: require('@/assets/loader.gif'),
  bar: require('@/assets/imageLoader.gif'),
  barOnDark: require('@/assets/imageLoaderWhite.gif'),
};
