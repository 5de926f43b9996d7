/*
 * Swaps between three views held in one state: the question, a thank you, and ways to get in
 * touch. Either answer first tells the parent through its callback and then moves the state on.
 * Nothing leads back to the question while the component stays mounted.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useTranslate } from '@/languages';
import { Tappable } from '@/ui/kit/buttons/Tappable';
import { colors, normalize, normalScale, verticalScale } from '@/ui/theme';
import { HelpPicture } from '../pictures/HelpPicture';
import { CallBackCTA } from './CallBackCTA';
import { ContactBox } from './ContactBox';
import { helpStyles } from './helpStyles';

interface CategoryDetailFeedbackProps {
  onPressYes?: () => void;
  onPressNo?: () => void;
  /** Whether the person may write to the help desk. */
  isTicketingEnabled?: boolean;
  /**
   * Called from the contact box, which shows only after a "no" with ticketing enabled.
   */
  navigateToZendeskForm: () => void;
  /**
   * This and the next two fields aren't read here. They are gathered in the rest object and handed
   * to the callback card, so a prop added to this interface but not destructured would be passed
   * on to it as well.
   */
  moduleName: string;
  category: string;
  subCategory: string;
}

/**
 * ASK_FEEDBACK is the start, and the other two are ends.
 */
type FeedbackState = 'ASK_FEEDBACK' | 'FEEDBACK_OK' | 'CONTACT_US';

/** Asks whether an answer has helped, and offers more where it hasn't. */
export function CategoryDetailFeedback({
  onPressYes,
  onPressNo,
  isTicketingEnabled = false,
  navigateToZendeskForm,
  ...place
}: CategoryDetailFeedbackProps) {
  const translate = useTranslate();
  const [state, setState] = useState<FeedbackState>('ASK_FEEDBACK');

  if (state === 'FEEDBACK_OK')
    return (
      <View accessibilityLiveRegion="polite" style={styles.thanks}>
        <HelpPicture name="TickCircle" size={64} />
        <Text style={[helpStyles.question, helpStyles.centred]}>{translate('fendra_app.helpAndSupport.thanks_for_feedback')}</Text>
      </View>
    );
  if (state === 'CONTACT_US')
    return (
      <View>
        <ContactBox title={translate('fendra_app.helpAndSupport.still_need_help')} buttonWidth={148} onPress={navigateToZendeskForm} />
        <CallBackCTA {...place} />
      </View>
    );
  // Each entry holds what a press does. "Yes" ends in thanks, and so does "no" without ticketing,
  // because there is then no form to offer. The answer is also the last part of the translation
  // key, so renaming one needs a new text in the languages.
  const actions = [
    { answer: 'yes', tell: onPressYes, next: 'FEEDBACK_OK' },
    { answer: 'no', tell: onPressNo, next: isTicketingEnabled ? 'CONTACT_US' : 'FEEDBACK_OK' },
  ] as const;
  return (
    <View>
      <Text style={helpStyles.question}>{translate('fendra_app.helpAndSupport.feedback_question')}</Text>
      <View style={styles.answers}>
        {actions.map(({ answer, tell, next }) => (
          <Tappable
            key={answer}
            onPress={() => {
              // Both callbacks are optional, and the view moves on whether or not one is given.
              tell?.();
              setState(next);
            }}
            style={styles.answer}
          >
            <Text style={helpStyles.outlinedText}>{translate(`fendra_app.helpAndSupport.${answer}`)}</Text>
          </Tappable>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  thanks: { alignItems: 'center', gap: verticalScale(12) },
  answers: { flexDirection: 'row', gap: normalScale(16), marginTop: verticalScale(12) },
  answer: {
    flex: 1,
    justifyContent: 'center',
    paddingVertical: verticalScale(12),
    borderWidth: 1,
    borderColor: colors.borderGrey,
    borderRadius: normalize(12),
  },
});
