import { StyleSheet } from 'react-native';
import { colors, font, size } from '@/ui/theme';

/** The bar at the top of a screen: its title stands at the same place on all of them. */
export const bar = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: size[16],
    minHeight: size[64],
    paddingVertical: size[8],
    paddingHorizontal: size[16],
    backgroundColor: colors.primaryBlue,
  },
  start: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: size[12] },
  title: { flexShrink: 1, color: colors.white, ...font.interSemiBold, fontSize: size[18] },
});
