/*
 * Reads the languages on offer and changes the person's own. Both report loading, data and failure
 * to the store under their own keys. The list needs a user record in the store first, because the
 * organisation in its address comes from there. A change is sent to the service, and the refresh
 * it starts brings the new language to the user record.
 */
import { config } from '@/platform/config';
import { authConfig } from '@/session';
import type { AppThunk } from '@/store';
import { actionTypes } from '@/store/actionTypes';
import { selectUserId } from '@/store/selectors';
import type { LanguageOption } from '@/store/types';
import { addressOf, load, readList, request, sendChange } from '../requests';
import { getUserData } from './getUserData';
import { getEmployeeIdentityInfo } from './identityInfo';
import { failedAnswer } from './organisation';

type LanguageConfig = { value?: { options?: LanguageOption[] } };

/** The languages that the organisation offers. */
export const getPreferredLanguage = (): AppThunk => (dispatch, getState) =>
  dispatch(
    request({
      transaction: 'Preferred Language',
      key: 'preferredLanguage',
      kinds: {
        load: actionTypes.PREFERED_LANGUAGE_LOAD,
        data: actionTypes.PREFERED_LANGUAGE_DATA,
        error: actionTypes.PREFERED_LANGUAGE_ERROR,
      },
      url: addressOf(
        config.BASE_MGMT_URL,
      )`/${getState().user.userData.user?.orgId}/configs?names=APP_PREFERRED_LANGUAGE_OPTIONS`,
      // Only the first entry of the answer is used. One without options, such as [{ value: {} }],
      // gives an empty list and no failure.
      toPayload: (body: unknown) => {
        const [named] = readList<LanguageConfig>(body || []);
        return readList<LanguageOption>(named?.value?.options ?? [], 'value', 'label');
      },
      failure: failedAnswer,
    }),
  );

/** Changes the person's own language, and tells whether it did. The new one arrives with the reloaded user record. */
export const setPreferredLanguage =
  ({ value, label }: LanguageOption): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const outcome = await dispatch(
      load({
        key: 'changePreferredLanguage',
        kinds: {
          load: actionTypes.CHANGE_PREFERED_LANGUAGE_LOAD,
          data: actionTypes.CHANGE_PREFERED_LANGUAGE_DATA,
          error: actionTypes.CHANGE_PREFERED_LANGUAGE_ERROR,
        },
        async ask() {
          const url = addressOf(authConfig.userinfo_endpoint)`/${selectUserId(getState())}/preferred-language`;
          const answer = await sendChange<unknown>(
            { method: 'PUT', url, body: { code: value, name: label } },
            { sent: { code: value }, read: async () => (await getEmployeeIdentityInfo()).user.language },
          );
          // Started before the answer is returned, so the record is already loading when the
          // change counts as done. It isn't awaited: a slow or failed reload must not turn an
          // accepted change into a failure.
          void dispatch(getUserData({ key: 'refresh' }));
          return answer;
        },
        failure: (error) => (error as Error).message,
      }),
    );
    // A change that a later one has overtaken counts as not done, even though it was answered.
    return 'answer' in outcome && !outcome.isOvertaken;
  };
