import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { keyValueStore } from '@/platform/storage';
import { warn } from '@/platform/warn';
import { storeLanguage } from '@/services/user';
import { useAppDispatch } from '@/store';
import type { LanguageOption } from '@/store/types';
import { askForLanguage } from '../askForLanguage';
import { changeFlag } from '../changeFlag';

/** Asks the service for another language. Once it has agreed, the sheet closes and the app can restart. */
export function useLanguageChange(current: string | undefined, onAccepted: () => void) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const [changedTo, setChangedTo] = useState<LanguageOption>();
  const wanted = useRef<LanguageOption>(undefined);

  /** Sends one choice after the other, since the service keeps the last one that arrives. */
  const ask = async () => {
    let accepted: LanguageOption | undefined;
    for (let asked; asked !== wanted.current; ) {
      asked = wanted.current!;
      if (await dispatch(askForLanguage(asked))) accepted = asked;
    }
    wanted.current = undefined;
    return accepted;
  };

  const change = async (language: LanguageOption) => {
    const isAsking = wanted.current !== undefined;
    if (!isAsking && language.label === current) return;
    wanted.current = language;
    if (isAsking) return;
    const accepted = await ask();
    if (!accepted || !navigation.isFocused()) return;
    onAccepted();
    setChangedTo(accepted);
    await storeLanguage(accepted);
    await keyValueStore.setItem(changeFlag, 'true').catch((error) => warn('The change of the language could not be noted', error));
  };
  return { change, changedTo };
}
