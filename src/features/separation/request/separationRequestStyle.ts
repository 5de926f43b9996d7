/*
 * Spacing for a padded column of fields and for a sheet.
 */
import { StyleSheet } from 'react-native';
import { size } from '@/ui/theme';

export const separationRequestStyle = StyleSheet.create({
  fields: { gap: size[16], padding: size[16], paddingBottom: size[32] },
  sheet: { gap: size[16] },
});
