/*
 * Draws a tab's picture, filled and blue when focused, with a red badge on its upper right corner
 * when the count is above zero. Zero and a missing count draw no badge.
 */
import { StyleSheet, Text, View } from 'react-native';
import { colors, font } from '@/ui/theme';
import { Vector, vectors, type VectorName } from '@/ui/pictures/vector';

interface Props {
  picture: VectorName;
  isFocused: boolean;
  count?: number;
}

export const TabIcon = ({ picture, isFocused, count = 0 }: Props) => (
  <View>
    <Vector
      shapes={vectors[picture]}
      size={24}
      color={isFocused ? colors.primaryBlue : colors.blackFifty}
      isFilled={isFocused}
    />
    {count > 0 && (
      <View style={styles.corner}>
        <View style={styles.badge}>
          <Text style={styles.count}>{` ${count} `}</Text>
        </View>
      </View>
    )}
  </View>
);

/**
 * Over a picture 24 wide, the corner runs from 12 to 60, which leaves 48 for the badge. The badge
 * starts at the left and grows with its text from a minimum of 16.
 */
const styles = StyleSheet.create({
  // Wider than the picture, to have room for a long number.
  corner: { position: 'absolute', top: -6, left: 12, right: -36, alignItems: 'flex-start' },
  badge: {
    minWidth: 16,
    height: 16,
    borderRadius: 8,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.bloodRed,
  },
  count: { ...font.poppinsMed, fontSize: 11, lineHeight: 16, color: colors.white },
});
