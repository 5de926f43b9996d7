/*
 * Draws a product tile as a pressable gradient with an icon and a title, and a shimmering
 * placeholder to stand where a tile will be. Both take their width, least height and corners from
 * the same `tile` style, so a placeholder can give way to a tile without moving the grid. Presses
 * go through a time check before they reach the caller.
 */
import { useRef } from 'react';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import type { ImageSourcePropType, StyleProp, ViewStyle } from 'react-native';
import { gradient } from '@/ui/kit/gradient';
import { ShimmerLoader } from '@/ui/kit/loaders/ShimmerLoader';
import { colors, font, size } from '@/ui/theme';
import { wordWidth } from './wordWidth';

interface CardProps {
  title: string;
  leftIcon: ImageSourcePropType;
  /**
   * The first two entries are used, as the gradient's start and end, so a list needs at least two.
   */
  brandColor: readonly string[];
  tintColor?: string;
  onPress: () => void;
}

/**
 * In ms, the unit of `performance.now()`.
 */
const pressWindow = 1000;

/** Acts on a press only if there was none in the second before. */
function useFirstPress(onPress: () => void) {
  // Starts a full window below zero, so that even a press at time 0 counts as first: 0 - (-1000)
  // >= 1000. Each tile has its own ref, so a press on one doesn't hold back another.
  const lastPress = useRef(-pressWindow);
  return () => {
    const now = performance.now();
    const isFirst = now - lastPress.current >= pressWindow;
    // Set for ignored presses too, so quick tapping keeps the window open. Of presses at 5000,
    // 5600 and 6200 only the first acts, as 6200 - 5600 is just 600.
    lastPress.current = now;
    if (isFirst) onPress();
  };
}

/** One product tile. */
export function Card({ title, leftIcon, brandColor: [from, to], tintColor, onPress }: CardProps) {
  return (
    <Pressable
      accessibilityRole="button"
      onPress={useFirstPress(onPress)}
      style={({ pressed }) => [
        styles.tile,
        styles.card,
        gradient([`${from} 0%`, `${to} 30%`], '112deg'),
        pressed && styles.pressed,
      ]}
    >
      <View style={styles.square}>
        <Image source={leftIcon} tintColor={tintColor} style={styles.picture} resizeMode="contain" />
      </View>
      <Text maxFontSizeMultiplier={1.3} style={styles.title}>
        {title}
      </Text>
    </Pressable>
  );
}

/** Shows in place of a tile. */
export const HomeSkeletal = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <ShimmerLoader loaderStyle={[styles.tile, styles.skeleton, style]} />
);

/**
 * Two tiles of 46.5% fill 93% of a row and leave 7% between them; a third would need 139.5% and
 * wraps.
 */
const styles = StyleSheet.create({
  tile: { width: '46.5%', minHeight: size[64], borderRadius: size[16] },
  card: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    alignContent: 'center',
    gap: size[6],
    paddingVertical: size[8],
    paddingHorizontal: size[6],
    boxShadow: '0 2px 6px rgba(5, 15, 36, 0.12)',
  },
  pressed: { opacity: 0.8 },
  square: {
    width: size[36],
    height: size[36],
    borderRadius: size[10],
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.white,
  },
  picture: { width: size[24], height: size[24] },
  title: {
    flexGrow: 1,
    flexShrink: 1,
    flexBasis: wordWidth,
    color: colors.white,
    ...font.interBold,
    fontSize: size[15],
    // Keeps white texts readable on the lighter tiles, also outdoors.
    textShadowColor: 'rgba(5, 15, 36, 0.8)',
    textShadowOffset: { width: 0, height: 1 },
    textShadowRadius: 3,
  },
  skeleton: { backgroundColor: colors.loaderLightBlue },
});
