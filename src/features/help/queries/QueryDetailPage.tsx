/*
 * Shows the ticket passed in by navigation and lets the person rate it once it's resolved. The
 * page works on its own copy of the ticket, while the rating itself is sent by the function that
 * the list page hands over. A new score shows at once; when the promise settles, its outcome
 * replaces or withdraws it.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useParams } from '@/services/navigation';
import { HelpAndSupportHeader } from '@/ui/kit/header/HelpAndSupportHeader';
import { Page } from '@/ui/kit/page/Page';
import { colors, font, normalize, normalScale, verticalScale } from '@/ui/theme';
import { isResolved, withScore } from '../desk/ticketFields';
import { HelpPicture } from '../pictures/HelpPicture';
import type { Score } from '../types';
import { helpStyles } from '../widgets/helpStyles';
import { TicketAnswer } from './TicketAnswer';
import { TicketNumber } from './TicketNumber';
import { TicketRating } from './TicketRating';
import { TicketTopic } from './TicketTopic';

/** One ticket in full. */
export default function QueryDetailPage() {
  const { item, rateATicket, rating } = useParams<'QueryDetail'>();
  const [ticket, setTicket] = useState(item);
  // Starts with the rating that was still under way when the page was opened, if there is one, so
  // its outcome arrives here too.
  const [sent, setSent] = useState(rating);
  // A promise that gives undefined means the rating wasn't accepted: after a refused 'good' the
  // score goes back to 'unoffered' and the thumbs return.
  useEffect(() => {
    void sent?.then((rated) => setTicket((shown) => rated ?? withScore(shown, 'unoffered')));
  }, [sent]);

  function rate(score: Score) {
    // Without the list page's function there's nothing to send with, so the tap changes nothing.
    if (!rateATicket) return;
    setTicket(withScore(ticket, score));
    setSent(rateATicket(score, ticket));
  }

  return (
    <Page header={<HelpAndSupportHeader noBackground />}>
      <ScrollView contentContainerStyle={styles.content}>
        <TicketNumber ticket={ticket} numberStyle={styles.number} statusStyle={helpStyles.question} />
        <TicketTopic ticket={ticket} />
        <View style={styles.subject}>
          <HelpPicture name="OpenMessage" size={20} />
          <Text accessibilityRole="header" style={[helpStyles.itemTitle, helpStyles.texts]}>
            {ticket.subject}
          </Text>
        </View>
        <TicketAnswer ticket={ticket} />
        {isResolved(ticket) && <TicketRating ticket={ticket} onRate={rate} />}
      </ScrollView>
    </Page>
  );
}

const styles = StyleSheet.create({
  content: { gap: verticalScale(12), padding: normalScale(24) },
  number: { color: colors.neutral60, ...font.poppinsMed, fontSize: normalize(15) },
  subject: { flexDirection: 'row', gap: normalScale(8) },
});
