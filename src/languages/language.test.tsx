/*
 * Tests the lookup of texts, the change of language and the locale of dates through the folder's
 * public entrance. The current language and locale live in module variables that the tests share,
 * so each test ends with a reset to English.
 */
import { act, render, screen } from '@testing-library/react-native';
import dayjs from 'dayjs';
import { Text } from 'react-native';
import { platformWords } from '@/platform/words';
import {
  formatPlain,
  resetLanguage,
  setBaseLanguage,
  setBaseLocale,
  setKeyTranslate,
  useTranslate,
  type PlaceholderValues,
  type TranslationKey,
} from '.';

// The date locale changes only after an `await`, so the asynchronous `act` lets it settle before
// the next test.
afterEach(async () => act(async () => resetLanguage()));

// A dot may belong to a key's own name, as in `sr._citizen`. Zero is a value, while null or a
// missing value leaves a gap, hence the two spaces in 'Pending for  days'. `$&` must come out as
// typed, not as a replacement pattern.
test.each<[TranslationKey, PlaceholderValues | undefined, string]>([
  ['fendra_app.cancel', undefined, 'Cancel'],
  [
    'fendra_app.other_deductions.80_d_medical_insurance_premium_parents_sr._citizen',
    undefined,
    '80D - medical insurance premium - parents - sr. citizen',
  ],
  [
    'fendra_app.team_page.complete_face_registration.You_dont_have_edit_face_permission.',
    undefined,
    "You don't have edit face permission.",
  ],
  ['fendra_app.team_page.leave_approval.pending_for_approval', { value: 0 }, 'Pending for 0 days'],
  ['fendra_app.team_page.leave_approval.pending_for_approval', { value: null }, 'Pending for  days'],
  ['fendra_app.helpAndSupport.crore_and_above', { value: '$& <b>' }, '$& <b> and Above'],
  ['fendra_app.helpAndSupport.crore_and_above', { number: 1 }, ' and Above'],
  ['fendra_app.helpAndSupport.crore_and_above', undefined, ' and Above'],
])('English text of %s with %j', (key, values, text) => {
  expect(setKeyTranslate(key, values)).toBe(text);
});

test('a wrong key fails the type check, and shows as it is', () => {
  // @ts-expect-error -- the key is "logout"
  expect(setKeyTranslate('fendra_app.profile.log_out')).toBe('fendra_app.profile.log_out');
});

test('texts on screen follow the language, missing ones stay English, and signing out brings English back', async () => {
  function Screen() {
    const translate = useTranslate();
    return (
      <>
        <Text>{translate('fendra_app.calendar.sunday')}</Text>
        <Text>{translate('fendra_app.leaves.request_a_compoff')}</Text>
      </>
    );
  }
  render(<Screen />);
  await act(() => setBaseLanguage('hi_IN'));
  expect(screen.queryByText('Sunday')).toBeNull();
  // This key has no Hindi text, so `lookUp` falls back to English.
  screen.getByText('Request a Comp-off');
  expect(platformWords().camera.tryAgain).toBe('फिर से कोशिश करें');

  act(() => resetLanguage());
  screen.getByText('Sunday');
  expect(platformWords().camera.tryAgain).toBe('Try again');
});

test('the last language asked for wins, and a code without a table is English', async () => {
  // A Hindi table that arrives after the second call finds `code` at `en_IN` and isn't shown.
  await Promise.all([setBaseLanguage('hi_IN'), setBaseLanguage('en_IN')]);
  expect(setKeyTranslate('fendra_app.calendar.sunday')).toBe('Sunday');
  await setBaseLanguage('hi_IN');
  await setBaseLanguage('ms_SG');
  expect(setKeyTranslate('fendra_app.calendar.sunday')).toBe('Sunday');
});

test('dates follow the language with weeks from Sunday; what is sent does not', async () => {
  // A Friday, in local time. Its week starts on Sunday, 28 February, and hour 12 already takes the
  // Arabic sign for the afternoon.
  const friday = '2027-03-05T12:30';
  await setBaseLocale('ar_AE');
  expect(dayjs(friday).startOf('week').day()).toBe(0);
  expect(dayjs(friday).format('MMMM A')).toBe('مارس م');
  expect(formatPlain(friday, 'DD MMM YYYY hh:mm A')).toBe('05 Mar 2027 12:30 PM');

  // Neither English nor in `dateLocales`, so Arabic stays.
  await setBaseLocale('xx_YY');
  expect(dayjs.locale()).toBe('ar');
  // Cut at the underscore this would be `zh`, which has no loader; `localeNames` gives `zh-tw`.
  await setBaseLocale('zh_Hant_TW');
  expect(dayjs.locale()).toBe('zh-tw');
});
