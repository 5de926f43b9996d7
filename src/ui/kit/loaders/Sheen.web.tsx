import { StyleSheet, View, type ViewStyle } from 'react-native';
import { deviceWidth } from '@/ui/theme';
import { gradient } from '../gradient';

export const Sheen = () => <View style={[StyleSheet.absoluteFill, sweep]} />;

/** The browser moves the band by itself, without a line of script. */
const sweep = {
  ...gradient(['transparent', 'white', 'transparent']),
  animationKeyframes: {
    from: { transform: [{ translateX: -deviceWidth }] },
    to: { transform: [{ translateX: deviceWidth }] },
  },
  animationDuration: '1000ms',
  animationTimingFunction: 'linear',
  animationIterationCount: 'infinite',
} as ViewStyle;
