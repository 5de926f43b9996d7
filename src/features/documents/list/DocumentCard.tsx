/*
 * Draws one folder as a pressable card: its display name on the first line, the short names of its
 * documents below. It only reports the press; the page decides what opening means.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useTranslate } from '@/languages';
import { cut } from '@/services/formatters';
import { Tappable } from '@/ui/kit/buttons/Tappable';
import { texts } from '@/ui/kit/page/texts';
import { ChevronRightGrey } from '@/ui/pictures/vector/ChevronRightGrey';
import { colors, size } from '@/ui/theme';
import { folderNameOf } from '../folders';
import { DocFolderIcon } from '../pictures';
import type { DocumentFolder } from '../types';

export function DocumentCard({ folder, onPressDoc }: { folder: DocumentFolder; onPressDoc: () => void }) {
  const translate = useTranslate();
  // Joins two translated pieces: for HEALTH_CARDS, folderNameOf gives "My HEALTH CARDS" and the
  // word for documents follows. The cut to 28 comes after joining, so a long category uses up the
  // room of that last word.
  const name = `${folderNameOf(folder)} ${translate('fendra_app.document_center.documents')}`;
  return (
    <Tappable onPress={onPressDoc} style={styles.card}>
      <View style={styles.row}>
        <DocFolderIcon />
        <Text style={[texts.heading, styles.name]}>{cut(name, 28)}</Text>
        <ChevronRightGrey />
      </View>
      <Text style={texts.detail}>{cut(folder.desc, 38)}</Text>
    </Tappable>
  );
}

const styles = StyleSheet.create({
  card: { gap: size[8], padding: size[16], borderWidth: 1, borderColor: colors.borderColor, borderRadius: size[12] },
  row: { flexDirection: 'row', alignItems: 'center', gap: size[12] },
  name: { flex: 1, textTransform: 'capitalize' },
});
