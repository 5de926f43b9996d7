/*
 * Shows a card whose button files a help desk ticket asking for a call. A press first checks for a
 * mobile number in the store: without one a dialog opens, with one the ticket is built from the
 * user data and sent. An answer with a ticket id turns the card into its confirmation, and a
 * failure is shown below the card while the button stays for another try.
 */
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';
import { useTranslate } from '@/languages';
import { useAppSelector } from '@/store';
import { Tappable } from '@/ui/kit/buttons/Tappable';
import { Refusal } from '@/ui/kit/page/Refusal';
import { useSending } from '@/ui/kit/page/useSending';
import { colors, normalScale } from '@/ui/theme';
import { askerOf } from '../desk/askerOf';
import { createTicket } from '../desk/createTicket';
import { getZendeskData } from '../desk/newTicket';
import { isUndecided } from '../desk/requests';
import { onPressCallbackRequested, onPressCallbackRequestedError } from '../pageEvents';
import { ZelvoraIcon } from '../pictures/ZelvoraIcon';
import { helpStyles } from './helpStyles';
import { SupervisorError } from './SupervisorError';

interface CallBackCTAProps {
  /** Where the button stands, for analytics: the keys of the page and the text of its question. */
  moduleName: string;
  category: string;
  subCategory?: string;
}

/** Asks the support team for a call. */
export function CallBackCTA({ moduleName, category, subCategory = '' }: CallBackCTAProps) {
  const translate = useTranslate();
  const userData = useAppSelector(({ user }) => user.userData);
  // Only ever set to true, so the confirmation stays and the button stays away until the component
  // is mounted anew.
  const [isRequested, setIsRequested] = useState(false);
  const [lacksNumber, setLacksNumber] = useState(false);

  // The event is recorded before the request goes out, so it counts attempts, not tickets made.
  // isSending disables the button and shows the spinner next to its text.
  const { isSending, failure, send } = useSending(async () => {
    onPressCallbackRequested(moduleName, category, subCategory);
    const result = await createTicket(getZendeskData(askerOf(userData)));
    // Only an id in the answer counts as success. For an undecided result the returned error is
    // what Refusal shows under the card.
    if (result.data?.ticket?.id) setIsRequested(true);
    else if (isUndecided(result)) return { error: translate('fendra_app.helpAndSupport.request_error_msg') };
  });
  const request = () => {
    // Returning here keeps the error event and the dialog for people without a number. An empty
    // string counts as no number too.
    if (userData.user?.mobileNumber) return void send();
    onPressCallbackRequestedError(moduleName, category, subCategory);
    setLacksNumber(true);
  };

  return (
    <View>
      <Text accessibilityRole="header" style={helpStyles.sectionTitle}>
        {translate('fendra_app.helpAndSupport.contact_zelvora')}
      </Text>
      <View style={helpStyles.card}>
        <ZelvoraIcon />
        <View accessibilityLiveRegion="polite" style={helpStyles.texts}>
          <Text style={helpStyles.itemTitle}>
            {translate(isRequested ? 'fendra_app.helpAndSupport.callback_requested' : 'fendra_app.helpAndSupport.callback_from_zelvora')}
          </Text>
          <Text style={helpStyles.description}>
            {translate(
              isRequested
                ? 'fendra_app.helpAndSupport.callback_requested_description'
                : 'fendra_app.helpAndSupport.callback_from_zv_description',
            )}
          </Text>
        </View>
        {!isRequested && (
          <Tappable disabled={isSending} aria-busy={isSending} onPress={request} style={[helpStyles.outlined, styles.action]}>
            <Text style={helpStyles.outlinedText}>{translate('fendra_app.helpAndSupport.request')}</Text>
            {isSending && <ActivityIndicator size="small" color={colors.navyBlue} />}
          </Tappable>
        )}
      </View>
      <Refusal failure={failure} />
      <SupervisorError
        visible={lacksNumber}
        onClose={() => setLacksNumber(false)}
        message={translate('fendra_app.helpAndSupport.callback_request_error')}
      />
    </View>
  );
}

const styles = StyleSheet.create({ action: { flexDirection: 'row', alignItems: 'center', gap: normalScale(6) } });
