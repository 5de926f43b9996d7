import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useTranslate } from '@/languages';
import { texts } from '@/ui/kit/page/texts';
import { ChevronRightGrey } from '@/ui/pictures/vector/ChevronRightGrey';
import { colors, size } from '@/ui/theme';
import { cut, folderNameOf } from '../folders';
import { DocFolderIcon } from '../pictures';
import type { DocumentFolder } from '../types';

export function DocumentCard({ folder, onPressDoc }: { folder: DocumentFolder; onPressDoc: () => void }) {
  const translate = useTranslate();
  const name = `${folderNameOf(folder)} ${translate('fendra_app.document_center.documents')}`;
  return (
    <Pressable
      accessibilityRole="button"
      onPress={onPressDoc}
      style={({ pressed }) => [styles.card, pressed && styles.pressed]}
    >
      <View style={styles.row}>
        <DocFolderIcon />
        <Text style={[texts.heading, styles.name]}>{cut(name, 28)}</Text>
        <ChevronRightGrey />
      </View>
      <Text style={texts.detail}>{cut(folder.desc, 38)}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: { gap: size[8], padding: size[16], borderWidth: 1, borderColor: colors.borderColor, borderRadius: size[12] },
  pressed: { opacity: 0.75 },
  row: { flexDirection: 'row', alignItems: 'center', gap: size[12] },
  name: { flex: 1, textTransform: 'capitalize' },
});
