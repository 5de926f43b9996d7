/*
 * Checks which requests useLanguageChange sends, and which language it ends with, when several are
 * chosen before the first answer. The request, the store and the navigation are mocked, so a row's
 * refused list decides the answers.
 */
import { act, renderHook } from '@testing-library/react-native';
import { askForLanguage } from '../askForLanguage';
import { useLanguageChange } from './useLanguageChange';

jest.mock('@react-navigation/native', () => ({ useNavigation: () => ({ isFocused: () => true }) }));
// Dispatch hands back what it gets, so the hook awaits the promise of the askForLanguage mock
// directly.
jest.mock('@/store', () => ({ useAppDispatch: () => (answer: unknown) => answer }));
jest.mock('@/services/user', () => ({ storeLanguage: async () => undefined }));
jest.mock('../askForLanguage', () => ({ askForLanguage: jest.fn() }));

const asked = jest.mocked(askForLanguage as jest.Mock);

// The columns are name, choices, refused ones, expected requests and final changedTo. In the
// second row Arabic replaces Tamil while Hindi is under way, so Tamil isn't sent. In the third,
// the refusal of Arabic leaves Hindi as the last accepted.
test.each([
  ['the same twice', ['Hindi', 'Hindi'], [], ['Hindi'], 'Hindi'],
  ['another after it', ['Hindi', 'Tamil', 'Arabic'], [], ['Hindi', 'Arabic'], 'Arabic'],
  ['another, which is refused', ['Hindi', 'Arabic'], ['Arabic'], ['Hindi', 'Arabic'], 'Hindi'],
  ['the one in use again', ['Hindi', 'English'], [], ['Hindi', 'English'], 'English'],
  ['only the one in use', ['English'], [], [], undefined],
])('of quick choices the last one counts: %s', async (_, choices, refused, expected, changedTo) => {
  asked.mockReset().mockImplementation(async ({ label }) => !refused.includes(label as never));
  const { result } = renderHook(() => useLanguageChange('English', jest.fn()));
  // One object per label, as the hook compares choices by reference: with two separate Hindi
  // objects the first row would send Hindi twice.
  const languages = new Map(choices.map((label) => [label, { value: label, label }]));
  await act(async () => void choices.forEach((label) => void result.current.change(languages.get(label)!)));
  expect(asked.mock.calls.map(([{ label }]) => label)).toEqual(expected);
  expect(result.current.changedTo?.label).toBe(changedTo);
});
