/*
 * Draws the card shown after a download or when no app could open a viewed file: a folder picture,
 * a title, a description, the file's place and a button that closes it.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useTranslate } from '@/languages';
import { Button } from '@/ui/kit/buttons/Button';
import { texts } from '@/ui/kit/page/texts';
import { colors, size } from '@/ui/theme';
import { DocFolderIcon } from '../pictures';
import type { PopupData } from '../types';

/** Says in which folder a saved document lies. */
export function PopupDoc({ data, onClose }: { data: PopupData; onClose: () => void }) {
  // Only the fixed words are translated here. The title and the description arrive translated, and
  // `location` is a path such as 'Downloads/Letter6 (1).pdf'.
  const translate = useTranslate();
  return (
    <View style={styles.card}>
      <DocFolderIcon />
      <Text accessibilityRole="header" style={texts.title}>
        {data.title}
      </Text>
      <Text style={[texts.body, styles.desc]}>{data.desc}</Text>
      <Text style={[texts.detail, styles.chip]}>
        {translate('fendra_app.document_center.goto')} {data.location}
      </Text>
      <Button title={translate('fendra_app.document_center.ok')} buttonWrapper={styles.button} onPress={onClose} />
    </View>
  );
}

/**
 * The chip grows with the path up to the card's inner width, so a long file name wraps instead of
 * running over the edge.
 */
const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: size[16], padding: size[24], borderRadius: size[20], backgroundColor: colors.white },
  desc: { width: '80%', textAlign: 'center' },
  chip: { maxWidth: '100%', padding: size[12], borderRadius: size[8], backgroundColor: colors.greyBack },
  button: { width: '50%', backgroundColor: colors.navyBlue },
});
