/*
 * Draws one document as a row with two separate targets: the icon and texts call `onViewPress`,
 * the button at the end calls `onDownloadPress`. It keeps no state and fetches nothing.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useTranslate } from '@/languages';
import { cut } from '@/services/formatters';
import { PressableRow } from '@/ui/kit/buttons/PressableRow';
import { SmallPressable } from '@/ui/kit/buttons/SmallPressable';
import { texts } from '@/ui/kit/page/texts';
import { colors, size } from '@/ui/theme';
import { DocIcon, DownloadIcon, PdfDocIcon } from '../pictures';

/**
 * Name and type may be missing: without a name the row shows only the time, and without a type it
 * gets the icon for 'DOC'.
 */
interface FileItemProps {
  fileName?: string;
  timingText: string;
  docType?: string;
  onViewPress: () => void;
  onDownloadPress: () => void;
}

/**
 * The visible name goes through `cut` with 28 to fit the row, while the download button's label
 * carries the whole name, so a screen reader can tell the buttons of several rows apart.
 */
export function FileItem({ fileName = '', timingText, docType = 'DOC', onViewPress, onDownloadPress }: FileItemProps) {
  const translate = useTranslate();
  return (
    <View style={styles.row}>
      <PressableRow onPress={onViewPress} style={styles.document}>
        {docType === 'DOC' ? <DocIcon /> : <PdfDocIcon />}
        <View style={styles.texts}>
          {!!fileName && <Text style={[texts.label, styles.name]}>{cut(fileName, 28)}</Text>}
          <Text style={texts.small}>{timingText}</Text>
        </View>
      </PressableRow>
      <SmallPressable
        accessibilityRole="button"
        accessibilityLabel={`${translate('fendra_app.salary.download')} ${fileName}`}
        onPress={onDownloadPress}
      >
        <DownloadIcon />
      </SmallPressable>
    </View>
  );
}

/**
 * `flex: 1` gives the document the width that the download button leaves. Capitalizing changes
 * only how the name is drawn.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: size[12],
    borderBottomWidth: 1,
    borderBottomColor: colors.borderColor,
  },
  document: { flex: 1, minHeight: size[64] },
  texts: { flex: 1, gap: size[4] },
  name: { textTransform: 'capitalize' },
});
