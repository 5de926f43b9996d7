/*
 * Lays a ticket out as a card: number and state on top, then subject, topic and answer, and at the
 * foot either the rating or an empty strip. The card holds no state. A tap on a thumb goes out
 * through onRate, and the card changes once its owner passes in a ticket with the new score.
 */
import { StyleSheet, Text, View } from 'react-native';
import { colors, normalize, normalScale, verticalScale } from '@/ui/theme';
import { isResolved } from '../desk/ticketFields';
import { HelpPicture } from '../pictures/HelpPicture';
import type { Score, SupportTicket } from '../types';
import { helpStyles } from '../widgets/helpStyles';
import { TicketAnswer } from './TicketAnswer';
import { TicketNumber } from './TicketNumber';
import { TicketRating } from './TicketRating';
import { TicketTopic } from './TicketTopic';

/**
 * The foot depends on two things: the ticket must be resolved and onRate must be given. A resolved
 * ticket without onRate gets the strip, so even a rating already given isn't shown there.
 */
interface QueryCardProps {
  item: SupportTicket;
  /** Needed in lists with answered tickets. */
  onRate?: (score: Score) => void;
  /**
   * Adds the shadow to the border, which the card has either way.
   */
  hasShadow?: boolean;
}

/** A ticket in a list. Only its thumbs answer taps. */
export const QueryCard = ({ item, onRate, hasShadow = false }: QueryCardProps) => (
  <View style={[styles.card, hasShadow && styles.shadow]}>
    <View style={styles.head}>
      <TicketNumber ticket={item} numberStyle={helpStyles.greyText} statusStyle={helpStyles.text} />
    </View>
    <View style={styles.body}>
      <View style={styles.subject}>
        <HelpPicture name="OpenMessage" size={20} />
        <Text numberOfLines={1} style={[helpStyles.text, helpStyles.texts]}>
          {item.subject}
        </Text>
      </View>
      <TicketTopic ticket={item} />
      <TicketAnswer ticket={item} />
    </View>
    {isResolved(item) && onRate ? <TicketRating ticket={item} onRate={onRate} /> : <View style={styles.strip} />}
  </View>
);

/**
 * Card has no vertical padding of its own: head, body and foot bring theirs, so the strip stands
 * in for the space that the rating row would give.
 */
const styles = StyleSheet.create({
  card: {
    paddingHorizontal: normalScale(16),
    borderWidth: 1,
    borderColor: colors.lightGreyFour,
    borderRadius: normalize(12),
    backgroundColor: colors.white,
  },
  shadow: { boxShadow: '0 2px 2.54px rgba(5, 15, 36, 0.17)' },
  head: { paddingVertical: verticalScale(10), borderBottomWidth: 1, borderBottomColor: colors.lightGreyFour },
  body: { gap: verticalScale(8), paddingVertical: verticalScale(10) },
  subject: { flexDirection: 'row', alignItems: 'center', gap: normalScale(8) },
  strip: { height: verticalScale(12) },
});
