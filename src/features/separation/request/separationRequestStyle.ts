import { StyleSheet } from 'react-native';
import { colors, size } from '@/ui/theme';

export const separationRequestStyle = StyleSheet.create({
  fields: { gap: size[16], padding: size[16], paddingBottom: size[32] },
  sheet: { gap: size[16], padding: size[16] },
  bar: { padding: size[16], backgroundColor: colors.white, boxShadow: '0 -2px 8px rgba(5, 15, 36, 0.12)' },
});
