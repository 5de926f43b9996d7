/*
 * Checks that useClearanceForm keeps the result of its newest look-up when two overlap and the
 * older one ends last. The services around the hook are replaced, and the test decides by hand
 * when each count of leaves arrives.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { tellChanged } from '@/services/changes';
import { store } from '@/store';
import { countLeaves } from './pendingRequests';
import { useClearanceForm } from './useClearanceForm';

/**
 * Jest lifts the mock calls above the imports and lets their factories use outer variables whose
 * names begin with `mock`.
 */
const mockRow = { uuid: 'emp-priya', resignationStatus: 'APPROVED' };
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
  useNavigation: () => ({}),
}));
jest.mock('@/services/navigation', () => ({ useParams: () => ({ reporteeData: mockRow }) }));
jest.mock('@/services/employees', () => ({ fetchEmployee: async () => mockRow }));
jest.mock('../service', () => ({}));
jest.mock('./pendingRequests', () => ({ countLeaves: jest.fn(), countCorrections: async () => 0 }));

const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;

it('presets what the newest counts say, whichever answer comes last', async () => {
  // Collects the resolve function of each call in order: 0 belongs to the look-up on mounting, 1
  // to the one that tellChanged starts.
  const answers: ((count: number) => void)[] = [];
  jest.mocked(countLeaves).mockImplementation(() => new Promise((resolve) => answers.push(resolve)));
  const { result } = renderHook(useClearanceForm, { wrapper });
  act(() => tellChanged('approvals'));
  await act(async () => answers[1](0));
  // The older look-up ends last and reports one open leave. If it won, `leaves` would be 1 and the
  // preset -1, instead of the expected 0 and 1.
  await act(async () => answers[0](1));
  expect(result.current).toMatchObject({ leaves: 0, answers: { attencenceAndLeavesApproved: 1 } });
});
