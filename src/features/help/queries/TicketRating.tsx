/*
 * Shows one of two rows, chosen by the ticket's score: the question with two thumbs while the
 * score is 'unoffered', otherwise the rating that was given. It keeps no state, so a tap only
 * calls onRate. The row changes when the owner passes in a ticket with the new score, and the
 * thumbs come back if that score is withdrawn.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useTranslate } from '@/languages';
import { SmallPressable } from '@/ui/kit/buttons/SmallPressable';
import { colors, normalScale, verticalScale } from '@/ui/theme';
import { HelpPicture } from '../pictures/HelpPicture';
import type { Score, SupportTicket } from '../types';
import { helpStyles } from '../widgets/helpStyles';

interface TicketRatingProps {
  ticket: SupportTicket;
  onRate: (score: Score) => void;
}

/**
 * Order on the screen, from left to right. Each score is also the React key, so it may occur only
 * once.
 */
const thumbs = [
  { score: 'good', picture: 'PositiveFeedback', word: 'satisfied' },
  { score: 'bad', picture: 'NegativeFeedback', word: 'not_satisfied' },
] as const;

/** How an answered ticket was rated, or the thumbs to do so. */
export function TicketRating({ ticket, onRate }: TicketRatingProps) {
  const translate = useTranslate();
  const score = ticket.satisfaction_rating?.score;
  // In the loop below, score is renamed to given to keep it apart from the ticket's score. The
  // thumb's picture is hidden from screen readers, so the translated word is the button's label.
  if (score === 'unoffered')
    return (
      <View style={styles.row}>
        <Text style={[helpStyles.text, styles.question]}>
          {translate('fendra_app.helpAndSupport.rate_your_experience')}
        </Text>
        {thumbs.map(({ score: given, picture, word }) => (
          <SmallPressable
            key={given}
            accessibilityRole="button"
            accessibilityLabel={translate(`fendra_app.helpAndSupport.${word}`)}
            onPress={() => onRate(given)}
            style={({ pressed }) => [styles.thumb, pressed && styles.pressed]}
          >
            <HelpPicture name={picture} size={32} />
          </SmallPressable>
        ))}
      </View>
    );
  // A 'good' score gives the filled green thumb and green text; 'bad' gives the grey thumb down
  // with 'not_satisfied'.
  const isGood = score === 'good';
  return (
    <View style={[styles.row, styles.rated]}>
      <Text style={helpStyles.text}>{translate('fendra_app.helpAndSupport.rated_as')}</Text>
      <HelpPicture name={isGood ? 'GreenPositiveFeedback' : 'NegativeFeedback'} size={20} />
      <Text style={[helpStyles.greyText, isGood && styles.good]}>
        {translate(isGood ? 'fendra_app.helpAndSupport.satisfied' : 'fendra_app.helpAndSupport.not_satisfied')}
      </Text>
    </View>
  );
}

/**
 * Rated is applied after row, so its vertical padding of 12 replaces the 8 and makes up for the
 * missing padding of the thumbs.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: verticalScale(8),
    borderTopWidth: 1,
    borderTopColor: colors.lightGreyFour,
  },
  question: { flex: 1 },
  thumb: { padding: normalScale(8) },
  pressed: { opacity: 0.75 },
  rated: { gap: normalScale(8), paddingVertical: verticalScale(12) },
  good: { color: colors.darkGreen },
});
