import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { useTranslate } from '@/languages';
import { texts } from '@/ui/kit/page/texts';
import { icons } from '@/ui/pictures';
import { colors, size } from '@/ui/theme';

/** Leads to the proofs while the service takes some. */
export function ProofBanner({ submitProofs }: { submitProofs: () => void }) {
  const translate = useTranslate();
  return (
    <View style={styles.banner}>
      <Text style={[texts.label, styles.text]}>
        {translate('fendra_app.tax_declaration.documents_are_pending_for_tax_declaration')}
      </Text>
      <Pressable accessibilityRole="button" onPress={submitProofs} style={styles.button}>
        <Image source={icons.attachment} style={styles.picture} />
        <Text style={texts.label}>{translate('fendra_app.tax_declaration.upload_document')}</Text>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  banner: { flexDirection: 'row', alignItems: 'center', gap: size[12], padding: size[16], backgroundColor: colors.warningRed },
  text: { flex: 1, color: colors.white },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: size[8],
    minHeight: size[44],
    maxWidth: '50%',
    paddingHorizontal: size[12],
    borderRadius: size[8],
    backgroundColor: colors.white,
  },
  picture: { width: size[20], height: size[20], resizeMode: 'contain' },
});
