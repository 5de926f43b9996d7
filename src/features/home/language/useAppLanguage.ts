/*
 * Applies the language of the user record to the app and tells the caller whether the person still
 * has to choose one. Both follow from the store: the record, the offered list and the status of
 * the last change.
 */
import { useEffect } from 'react';
import { setBaseLanguage, setBaseLocale } from '@/languages';
import { createEvent } from '@/services/events';
import { store, useAppSelector } from '@/store';

export function recordLanguageChange() {
  const { language } = store.getState().user.userData.user ?? {};
  createEvent('ZV_language_selection_sucessfull_selection', {
    selectedLanguageName: language?.name,
    selectedLanguageCountryCode: language?.code,
  });
}

/** Makes the person's language the app's. True while a person without one has to choose. */
export function useAppLanguage(): boolean {
  const userData = useAppSelector(({ user }) => user.userData);
  const isOffered = useAppSelector(({ user }) => user.preferedLanguageList.length > 0);
  const isChanged = useAppSelector(({ user }) => user.statusChangePreferedLanguage === 'SUCCESS');
  const code = userData.user?.language?.code;
  // A successful change ends the question even before the record holds a code.
  const mustChoose = Boolean(userData.user) && !code && isOffered && !isChanged;

  // userData is a dependency besides code, so a new record sets the language again even when its
  // code is the same.
  useEffect(() => {
    if (!code) return;
    void setBaseLanguage(code);
    void setBaseLocale(code);
  }, [code, userData]);
  useEffect(() => {
    if (mustChoose) createEvent('ZV_language_selection_after_login');
  }, [mustChoose]);
  useEffect(() => {
    if (isChanged) recordLanguageChange();
  }, [isChanged]);

  return mustChoose;
}
