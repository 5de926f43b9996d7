/*
 * Draws a card that is a single press target, with the title beside a document icon and the
 * description beside a chevron. It knows nothing of rights or navigation: whoever renders it
 * decides whether it appears and where a press leads.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Tappable } from '@/ui/kit/buttons/Tappable';
import { texts } from '@/ui/kit/page/texts';
import { ChevronRightGrey } from '@/ui/pictures/vector/ChevronRightGrey';
import { colors, size } from '@/ui/theme';
import { DocumentIcon } from './pictures';

interface DocumentCentreCardProps {
  title?: string;
  description?: string;
  onDocumentCenterPress: () => void;
}

/**
 * Both texts take the free width of their row, which keeps the icons at the far edge even when a
 * text is left out and defaults to an empty one.
 */
export const DocumentCentreCard = ({ title = '', description = '', onDocumentCenterPress }: DocumentCentreCardProps) => (
  <Tappable onPress={onDocumentCenterPress} style={styles.card}>
    <View style={styles.row}>
      <Text style={[texts.title, styles.text]}>{title}</Text>
      <DocumentIcon />
    </View>
    <View style={styles.row}>
      <Text style={[texts.detail, styles.text]}>{description}</Text>
      <ChevronRightGrey />
    </View>
  </Tappable>
);

const styles = StyleSheet.create({
  card: {
    gap: size[12],
    marginHorizontal: size[16],
    marginVertical: size[8],
    padding: size[16],
    borderRadius: size[12],
    backgroundColor: colors.blueTen,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: size[12] },
  text: { flex: 1 },
});
