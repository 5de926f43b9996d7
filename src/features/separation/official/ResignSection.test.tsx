/*
 * Checks that an open withdrawal question doesn't outlive the request it was asked about.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { ResignSection } from './ResignSection';
import type { SectionState } from './sectionLook';

// The section is rendered without a navigator, where the real useNavigation would throw.
jest.mock('@react-navigation/native', () => ({ ...jest.requireActual('@react-navigation/native'), useNavigation: () => ({}) }));

const request: SectionState = {
  status: 'PENDING', hasClearanceData: false, requestedOn: '', lastWorkingDay: '', lastWorkingdayNotice: '',
  isWithdrawnByManger: false, canReapplyPostCoolingPeriod: false,
};

it('asks nothing of the next request when an earlier one has ended under the question', () => {
  render(<ResignSection {...request} />);
  fireEvent.press(screen.getByText('Withdraw'));
  expect(screen.getByText('Please Confirm!')).toBeTruthy();
  // The request ends while the question is open. The next render brings a new pending one, over
  // which the old question must not appear.
  screen.rerender(<ResignSection {...request} status="WITHDRAWN" />);
  screen.rerender(<ResignSection {...request} />);
  expect(screen.queryByText('Please Confirm!')).toBeNull();
});
