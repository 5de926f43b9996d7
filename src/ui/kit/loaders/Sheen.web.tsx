import { StyleSheet, View, type ViewStyle } from 'react-native';
import { deviceWidth } from '@/ui/theme';
import { gradient } from '../gradient';

export const Sheen = () => <View style={[StyleSheet.absoluteFill, band, styles.sweep]} />;

const band = gradient(['transparent', 'white', 'transparent']);

const styles = StyleSheet.create({
  /** The browser moves the band by itself. Keyframes work only in a style sheet, and in the browser's own notation. */
  sweep: {
    animationKeyframes: {
      from: { transform: `translateX(${-deviceWidth}px)` },
      to: { transform: `translateX(${deviceWidth}px)` },
    },
    animationDuration: '1000ms',
    animationTimingFunction: 'linear',
    animationIterationCount: 'infinite',
  } as object as ViewStyle,
});
