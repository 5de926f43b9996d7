/*
 * Moves a gradient from one device width left of its place to one device width right of it, once a
 * second. It doesn't clip itself, so the parent has to hide what overflows.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';
import { deviceWidth } from '@/ui/theme';
import { gradient } from '../gradient';

/** A white band that sweeps across its parent for as long as it's there. */
export function Sheen() {
  // Made once and kept across renders; a new value each time would restart the sweep.
  const [offset] = useState(() => new Animated.Value(-deviceWidth));
  useEffect(() => {
    // Each round starts again from the left. The native driver can run it, as only a transform
    // changes.
    const sweep = Animated.loop(
      Animated.timing(offset, { toValue: deviceWidth, duration: 1000, easing: Easing.linear, useNativeDriver: true }),
    );
    sweep.start();
    return () => sweep.stop();
  }, [offset]);
  return <Animated.View style={[StyleSheet.absoluteFill, band, { transform: [{ translateX: offset }] }]} />;
}

const band = gradient(['transparent', 'white', 'transparent']);
