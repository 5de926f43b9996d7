/*
 * Shows a ticket's category and subcategory as two words in a grey pill, parted by a thin line.
 * Both come from getCategoryAndSubCategory and are then turned into display text.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useTranslate } from '@/languages';
import { colors, normalize, normalScale, verticalScale } from '@/ui/theme';
import { getCategoryAndSubCategory, getModulesTranslated, getTranslatedSubModule } from '../catalogue';
import type { SupportTicket } from '../types';
import { helpStyles } from '../widgets/helpStyles';

/** What a ticket is about: module and issue. */
export function TicketTopic({ ticket }: { ticket: SupportTicket }) {
  useTranslate();
  // The subcategory is looked up together with its category, so the two must come from the same
  // ticket.
  const { category, subCategory } = getCategoryAndSubCategory(ticket);
  return (
    <View style={styles.pill}>
      <Text numberOfLines={1} style={[helpStyles.description, styles.word]}>
        {getModulesTranslated(category)}
      </Text>
      <View style={styles.line} />
      <Text numberOfLines={1} style={[helpStyles.text, styles.word, styles.issue]}>
        {getTranslatedSubModule(category, subCategory)}
      </Text>
    </View>
  );
}

/**
 * The pill is as wide as its words until it reaches the full width; then the words shrink. With
 * both 90 wide and 18 too much, the module loses 2 and the issue 16.
 */
const styles = StyleSheet.create({
  pill: {
    alignSelf: 'flex-start',
    flexDirection: 'row',
    alignItems: 'center',
    gap: normalScale(6),
    maxWidth: '100%',
    paddingHorizontal: normalScale(8),
    paddingVertical: verticalScale(2),
    borderRadius: normalize(9),
    backgroundColor: colors.lightGreyFour,
  },
  word: { flexShrink: 1, textTransform: 'capitalize' },
  issue: { flexShrink: 8 }, // the issue is cut first, so that the module's name stays readable
  line: { width: 1, height: normalScale(12), backgroundColor: colors.neutralGrey },
});
