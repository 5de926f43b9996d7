/*
 * Draws one pressable row of a category list, with an icon, a title and a chevron.
 */
import { StyleSheet, Text } from 'react-native';
import { Tappable } from '@/ui/kit/buttons/Tappable';
import { colors, normalScale, verticalScale } from '@/ui/theme';
import { HelpPicture } from '../pictures/HelpPicture';
import { helpStyles } from './helpStyles';

interface FaqCategoryListItemProps {
  title: string;
  /**
   * Without it the row still looks the same, chevron included, but a press leads nowhere.
   */
  onPressItem?: () => void;
  /** No line follows it. */
  isLastItem?: boolean;
}

/**
 * The row can't know its place in the list, so the parent has to mark the last one. Rows count as
 * not last unless told, and so get a line below.
 */
export const FaqCategoryListItem = ({ title, onPressItem, isLastItem = false }: FaqCategoryListItemProps) => (
  <Tappable onPress={onPressItem} style={[styles.row, !isLastItem && styles.divided]}>
    <HelpPicture name="CategoryIcon" size={32} />
    <Text style={[helpStyles.itemTitle, helpStyles.texts]}>{title}</Text>
    <HelpPicture name="NextChevron" size={20} />
  </Tappable>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: normalScale(12), paddingVertical: verticalScale(14) },
  divided: { borderBottomWidth: 1, borderBottomColor: colors.lightGreyFour },
});
