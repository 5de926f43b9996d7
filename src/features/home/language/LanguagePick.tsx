/*
 * Shows the offered languages as radio rows, with a button that sends the chosen one. A press on a
 * row changes local state and nothing more. The button asks the service through askForLanguage,
 * and storeLanguage runs once that has given true.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { createEvent } from '@/services/events';
import { storeLanguage } from '@/services/user';
import { useAppDispatch } from '@/store';
import { useIsLoading } from '@/store/selectors';
import type { LanguageOption } from '@/store/types';
import { SendButton } from '@/ui/kit/buttons/SendButton';
import { Header } from '@/ui/kit/header/Header';
import { colors, size } from '@/ui/theme';
import { askForLanguage } from './askForLanguage';
import { LanguageRows, useOfferedLanguages } from './LanguageRows';

const english: LanguageOption = { value: 'en_IN', label: 'English(India)' };

/** Asks a new person for the app's language. One of the offered languages is chosen at first. */
export function LanguagePick() {
  const dispatch = useAppDispatch();
  const offered = useOfferedLanguages();
  const isChanging = useIsLoading('user', 'changePreferredLanguage');
  // Stays undefined until a row is pressed, so the preselection below can follow a list that loads
  // late.
  const [pressed, setPressed] = useState<LanguageOption>();
  // A pressed row wins, then en_IN if it is offered, then the first offer, then the constant. An
  // offer of ta_IN and en_IN preselects en_IN, one of ta_IN and hi_IN gives ta_IN, and an empty
  // list gives english.
  const chosen = pressed ?? offered.find(({ value }) => value === english.value) ?? offered[0] ?? english;

  const handleChooseBaseLanguage = async () => {
    createEvent('ZV_language_selection_after_login_continue');
    // If the service refuses, nothing is stored here and the page keeps the choice for another
    // try.
    if (await dispatch(askForLanguage(chosen))) await storeLanguage(chosen);
  };

  return (
    <View style={styles.page}>
      <Header title="Select Language" hideBackArrow />
      <View style={styles.rows}>
        <LanguageRows isChosen={({ value }) => value === chosen.value} onPress={setPressed} />
      </View>
      <View style={styles.foot}>
        <SendButton
          title="Select Language & Continue"
          disabled={isChanging}
          isSending={isChanging}
          buttonWrapper={styles.button}
          onPress={handleChooseBaseLanguage}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  rows: { flex: 1, paddingHorizontal: size[16] },
  foot: { padding: size[16] },
  button: { backgroundColor: colors.primaryBlue },
});
