/*
 * Puts a ticket's number, state and date in one row that wraps when space is short. Callers style
 * number and state, so the same row serves the small card and the full page.
 */
import { StyleSheet, Text, View, type StyleProp, type TextStyle } from 'react-native';
import { useTranslate } from '@/languages';
import { convertDate } from '@/services/dates/convertDate';
import { colors, font, letterSize, normalScale } from '@/ui/theme';
import { returnTranslatedStatus } from '../catalogue';
import type { SupportTicket } from '../types';

interface TicketNumberProps {
  ticket: SupportTicket;
  numberStyle: StyleProp<TextStyle>;
  statusStyle: StyleProp<TextStyle>;
}

/** Number and state of a ticket, and when it was raised. */
export function TicketNumber({ ticket, numberStyle, statusStyle }: TicketNumberProps) {
  // The result isn't needed, as returnTranslatedStatus gives the finished text. Being a hook, the
  // call must stay at the top level of the component.
  useTranslate();
  return (
    <View style={styles.row}>
      <Text style={numberStyle}>{ticket.id}</Text>
      <View style={styles.line} />
      <Text style={[statusStyle, styles.status]}>{returnTranslatedStatus(ticket.status)}</Text>
      <Text style={styles.date}>{convertDate(ticket.created_at)}</Text>
    </View>
  );
}

/**
 * The status style comes after the caller's, so its capitals win; the automatic margin pushes the
 * date to the right edge.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: normalScale(8) },
  line: { width: 1, height: normalScale(14), backgroundColor: colors.lightGreyFive },
  status: { flexShrink: 1, textTransform: 'capitalize' },
  date: { marginLeft: 'auto', color: colors.neutral300, ...font.poppinsMed, fontSize: letterSize(11) },
});
