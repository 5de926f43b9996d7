/*
 * Draws one amount as two boxes under a title: a field for the declared sum and a read-only one
 * for the approved sum. It keeps no state; what is typed goes up through onChangeText and comes
 * back as declaredVal.
 */
import { StyleSheet, Text, TextInput, View } from 'react-native';
import { currencyFormat } from '@/services/formatters';
import type { Amount } from '@/store/types';
import { texts } from '@/ui/kit/page/texts';
import { colors, size } from '@/ui/theme';
import { isNoNumber } from '../../draft/checks';

interface DeclaredApprovedProps {
  title: string;
  isAddMargin?: boolean;
  /** Shown exactly as it was typed. */
  declaredVal: Amount;
  /** false where nothing can be approved yet. */
  approvedVal: number | null | undefined | false;
  onChangeText: (text: string) => void;
}

/** What is declared, to be typed, beside what was approved of it. */
export function DeclaredApproved({ title, isAddMargin = false, declaredVal, approvedVal, onChangeText }: DeclaredApprovedProps) {
  // A wrong entry is marked but neither changed nor held back, so the user sees what was typed and
  // can correct it.
  const isInvalid = isNoNumber(declaredVal);
  // The comparison with false is strict on purpose: an approved 0, null or undefined still gets
  // its box and goes through currencyFormat. With a plain truth check an approved amount of 0
  // would vanish.
  return (
    <View style={isAddMargin && styles.apart}>
      <Text style={[texts.label, styles.faded]}>{title}</Text>
      <View style={styles.row}>
        <View style={styles.column}>
          <Text style={texts.small}>Declared</Text>
          <TextInput
            accessibilityLabel={`${title}, declared`}
            aria-invalid={isInvalid}
            value={String(declaredVal)}
            onChangeText={onChangeText}
            keyboardType="numeric"
            style={[texts.label, styles.box, styles.declared, isInvalid && styles.invalid]}
          />
        </View>
        {approvedVal !== false && (
          <View style={styles.column}>
            <Text style={[texts.small, styles.approvedCaption]}>Approved</Text>
            <Text accessibilityLabel={`${title}, approved`} style={[texts.label, styles.box, styles.approved]}>
              {currencyFormat(approvedVal)}
            </Text>
          </View>
        )}
      </View>
    </View>
  );
}

/**
 * Both boxes share one height so that they line up. Where size[n] is n, the approved text fills it
 * exactly: 1 + 11 + 20 + 11 + 1 = 44. The invalid style stands last in the field's list, so its
 * border colour wins.
 */
const styles = StyleSheet.create({
  apart: { marginBottom: size[24] },
  faded: { color: colors.fadeGrey },
  row: { flexDirection: 'row', justifyContent: 'space-between', marginTop: size[8] },
  column: { width: size[122], gap: size[4] },
  box: {
    width: size[122],
    height: 44,
    paddingHorizontal: size[12],
    borderWidth: 1,
    borderRadius: size[8],
    lineHeight: size[20],
  },
  declared: { borderColor: colors.flashWhite, backgroundColor: colors.blueFive },
  invalid: { borderColor: colors.redSixty },
  approvedCaption: { color: colors.successGreen },
  approved: { paddingVertical: size[11], borderColor: colors.fadeGreen, backgroundColor: colors.fadeGreen },
});
