/*
 * Draws a coloured row that says documents are pending, with a button that calls submitProofs. The
 * banner knows nothing of the year or the client: the page decides when it appears and where the
 * button leads.
 */
import { Image, Pressable, StyleSheet, Text } from 'react-native';
import { WordsRow } from '@/features/payroll';
import { useTranslate } from '@/languages';
import { texts } from '@/ui/kit/page/texts';
import { useIsNarrow } from '@/ui/kit/page/useIsNarrow';
import { icons } from '@/ui/pictures';
import { colors, size } from '@/ui/theme';

/** Leads to the proofs while the service takes some. */
export function ProofBanner({ submitProofs }: { submitProofs: () => void }) {
  const translate = useTranslate();
  const isNarrow = useIsNarrow();
  // On a wide screen styles.half comes later in the list and lowers the button's maxWidth from
  // 100% to 50%; on a narrow one the button may fill the row.
  return (
    <WordsRow
      words={
        <Text style={[texts.label, styles.text]}>
          {translate('fendra_app.tax_declaration.documents_are_pending_for_tax_declaration')}
        </Text>
      }
      style={styles.banner}
    >
      <Pressable accessibilityRole="button" onPress={submitProofs} style={[styles.button, !isNarrow && styles.half]}>
        <Image source={icons.attachment} style={styles.picture} />
        <Text style={[texts.label, styles.buttonText]}>{translate('fendra_app.tax_declaration.upload_document')}</Text>
      </Pressable>
    </WordsRow>
  );
}

/**
 * minHeight instead of height lets the button grow when its shrinking label wraps beside the
 * picture.
 */
const styles = StyleSheet.create({
  banner: { backgroundColor: colors.warningRed },
  text: { color: colors.white },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: size[8],
    maxWidth: '100%',
    minHeight: 44,
    paddingVertical: size[4],
    paddingHorizontal: size[8],
    borderRadius: size[8],
    backgroundColor: colors.white,
  },
  half: { maxWidth: '50%' },
  buttonText: { flexShrink: 1 },
  picture: { width: size[20], height: size[20], resizeMode: 'contain' },
});
