import { setPreferredLanguage } from '@/services/user';
import type { AppThunk } from '@/store';
import { errorOf } from '@/store/selectors';
import type { LanguageOption } from '@/store/types';
import { isKnownCause } from '@/ui/kit/feedback/explainFailure';
import { tellFailure } from '@/ui/kit/overlays/tellFailure';

/** Asks the service to change the language, and shows why if it fails. Gives whether it succeeded. */
export const askForLanguage =
  (language: LanguageOption): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const isAccepted = await dispatch(setPreferredLanguage(language));
    const failure = !isAccepted && errorOf(getState(), 'user', 'changePreferredLanguage');
    if (failure) tellFailure(isKnownCause(failure) && failure);
    return isAccepted;
  };
