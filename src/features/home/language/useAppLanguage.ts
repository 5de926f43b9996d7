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
  const { userData, preferedLanguageList, statusChangePreferedLanguage } = useAppSelector(({ user }) => user);
  const code = userData.user?.language?.code;
  const isChanged = statusChangePreferedLanguage === 'SUCCESS';
  const mustChoose = Boolean(userData.user) && !code && preferedLanguageList.length > 0 && !isChanged;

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
