/*
 * Tells in one sentence whether the ticket is closed or still open, and puts the ticket's EMAIL
 * value below it. The sentence hangs on isResolved, the same test that lets the rating appear in
 * QueryCard and QueryDetailPage, so both change together.
 */
import { StyleSheet, Text } from 'react-native';
import { useTranslate } from '@/languages';
import { colors, font, letterSize } from '@/ui/theme';
import { isResolved, valueIn } from '../desk/ticketFields';
import type { SupportTicket } from '../types';
import { helpStyles } from '../widgets/helpStyles';

/** The ticket's state, and the address to which the answer is sent. */
export function TicketAnswer({ ticket }: { ticket: SupportTicket }) {
  const translate = useTranslate();
  return (
    <>
      <Text style={helpStyles.description}>
        {translate(
          isResolved(ticket) ? 'fendra_app.helpAndSupport.closed_issue_description' : 'fendra_app.helpAndSupport.open_issue_description',
        )}
      </Text>
      <Text style={styles.address}>{valueIn(ticket, 'EMAIL')}</Text>
    </>
  );
}

/**
 * The underline is only a look: the text has no press handler.
 */
const styles = StyleSheet.create({
  address: { color: colors.neutral300, ...font.poppinsSemBold, fontSize: letterSize(11), textDecorationLine: 'underline' },
});
