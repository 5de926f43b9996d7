import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { keyValueStore } from '@/platform/storage';
import { setPreferredLanguage, storeLanguage } from '@/services/user';
import { useAppDispatch } from '@/store';
import type { LanguageOption } from '@/store/types';
import { changeFlag } from '../changeFlag';

/** Asks the service for another language. Once it has agreed, the sheet closes and the app can restart. */
export function useLanguageChange(onAccepted: () => void) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const [changedTo, setChangedTo] = useState<LanguageOption>();

  const change = async (language: LanguageOption) => {
    const isAccepted = await dispatch(setPreferredLanguage(language));
    if (!isAccepted || !navigation.isFocused()) return;
    onAccepted();
    setChangedTo(language);
    await storeLanguage(language);
    await keyValueStore.setItem(changeFlag, 'true').catch((error: Error) => console.warn(error.message));
  };
  return { change, changedTo };
}
