/*
 * Draws one option of a radio group, and the band that stands above a group of options. A row
 * keeps no state: its parent decides whether it is chosen or locked, and a press hands the row's
 * id back through onPick.
 */
import { memo } from 'react';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { icons } from '@/ui/pictures';
import { colors, font, size } from '@/ui/theme';
import { dashboardStyles } from '../dashboardStyles';

interface ChoiceRowProps {
  id: string;
  label: string;
  isChosen: boolean;
  isLocked?: boolean;
  onPick(id: string): void;
}

/**
 * memo skips a row whose props haven't changed, which works only while the parent passes the same
 * onPick function from render to render. The chosen styles stand last in their arrays, so they win
 * over the base styles.
 */
export const ChoiceRow = memo(function ChoiceRow({ id, label, isChosen, isLocked = false, onPick }: ChoiceRowProps) {
  return (
    <Pressable
      accessibilityRole="radio"
      aria-checked={isChosen}
      disabled={isLocked}
      onPress={() => onPick(id)}
      style={[styles.row, isChosen && dashboardStyles.selectedShiftView]}
    >
      <Text style={[styles.label, isChosen && dashboardStyles.selectedShift]}>{label}</Text>
      <Image source={isChosen ? icons.radioButtonOrange : icons.radioButton} style={styles.radio} />
    </Pressable>
  );
});

/** Names a group of the rows. */
export const GroupBand = ({ title }: { title: string }) => (
  <View style={[dashboardStyles.greyTextView, styles.band]}>
    <Text style={styles.bandTitle}>{title}</Text>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: size[12], minHeight: size[48], padding: size[10], borderRadius: size[4] },
  label: { flex: 1, color: colors.text_color_grey, ...font.interMed, fontSize: size[15] },
  radio: { width: size[20], height: size[20] },
  band: { paddingVertical: size[6], paddingHorizontal: size[10], borderRadius: size[4] },
  bandTitle: { color: colors.navyBlue, ...font.interMed, fontSize: size[13] },
});
