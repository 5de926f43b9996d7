/*
 * Draws a fixed mark, one bent stroke and a dot, on a rounded square tile that screen readers
 * skip.
 */
import { StyleSheet, View } from 'react-native';
import { Circle, Path, Svg } from '@/platform/svg';
import { colors, normalize, normalScale } from '@/ui/theme';

/**
 * Tile and Svg share this side, so the 108-unit drawing fills the tile; it's worked out once, when
 * the module loads.
 */
const side = normalScale(30);

/** The maker's mark. */
export const ZelvoraIcon = () => (
  <View aria-hidden style={styles.tile}>
    <Svg width={side} height={side} viewBox="0 0 108 108">
      <Path
        d="M29 33h44L31 75h30"
        fill="none"
        stroke={colors.white}
        strokeWidth={11}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Circle cx={78} cy={75} r={7} fill={colors.primaryOrange} />
    </Svg>
  </View>
);

const styles = StyleSheet.create({
  tile: { width: side, height: side, borderRadius: normalize(7), backgroundColor: colors.primaryBlue },
});
