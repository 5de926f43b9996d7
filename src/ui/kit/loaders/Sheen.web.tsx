import { StyleSheet, View, type ViewStyle } from 'react-native';
import { deviceWidth } from '@/ui/theme';
import { gradient } from '../gradient';

export const Sheen = () => <View style={[StyleSheet.absoluteFill, band, styles.sweep]} />;

const band = gradient(['transparent', 'white', 'transparent']);

const styles = StyleSheet.create({
  /** The browser moves the band by itself. Only a made style can hold steps, which are written as the browser has them. */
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
