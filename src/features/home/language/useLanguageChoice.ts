/*
 * Works out from the store whether a person has to choose a language, and records one event when
 * that becomes true and another when a change succeeds.
 */
import { useEffect } from 'react';
import { createEvent } from '@/services/events';
import { store, useAppSelector } from '@/store';

export function recordLanguageChange() {
  // Reads the store at the moment of the call, so it also works outside rendering, as in the press
  // handler of LanguageChanged.
  const { language } = store.getState().user.userData.user ?? {};
  createEvent('ZV_language_selection_sucessfull_selection', {
    selectedLanguageName: language?.name,
    selectedLanguageCountryCode: language?.code,
  });
}

/** True while a person without a language has to choose one. */
export function useLanguageChoice(): boolean {
  const userData = useAppSelector(({ user }) => user.userData);
  const isOffered = useAppSelector(({ user }) => user.preferedLanguageList.length > 0);
  const isChanged = useAppSelector(({ user }) => user.statusChangePreferedLanguage === 'SUCCESS');
  const code = userData.user?.language?.code;
  // With an empty list there is nothing to choose from, so a person without a code isn't asked
  // until languages are offered.
  const mustChoose = Boolean(userData.user) && !code && isOffered && !isChanged;

  useEffect(() => {
    if (mustChoose) createEvent('ZV_language_selection_after_login');
  }, [mustChoose]);
  useEffect(() => {
    if (isChanged) recordLanguageChange();
  }, [isChanged]);

  return mustChoose;
}
