/*
 * Checks how the overlays answer the back key, presses outside, and taps during their first
 * moments. The sheet and the popup are driven by props alone: each test renders a state, fires
 * events, and then reads the mocks and the tree. Where a state has to change, the test renders
 * again with other props, as an owner would.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Modal, Text } from 'react-native';
import { ButtonTheme } from '../buttons/AppButton';
import { BottomSlider } from './BottomSlider';
import { ConfirmationPopup } from './ConfirmationPopup';

/**
 * The modal raises `requestClose` for the system's back key. The lookup throws unless exactly one
 * `Modal` is rendered.
 */
const pressBackKey = () => fireEvent(screen.UNSAFE_getByType(Modal), 'requestClose');

test('a sheet reports the wish to close and leaves the closing to its owner', () => {
  const onClose = jest.fn();
  const outerPress = jest.fn();
  const sheet = (isOpen: boolean) => (
    <BottomSlider isOpen={isOpen} isPotrait onClose={onClose} outerPress={outerPress}>
      <Text>Choose a site</Text>
    </BottomSlider>
  );
  render(sheet(true));

  fireEvent.press(screen.getByText('Choose a site'));
  expect(outerPress).not.toHaveBeenCalled();
  // Without this option the query would skip an element that is hidden from screen readers.
  fireEvent.press(screen.getByTestId('outside', { includeHiddenElements: true }));
  expect(outerPress).toHaveBeenCalledTimes(1);
  pressBackKey();
  expect(onClose).toHaveBeenCalledTimes(1);
  // `getByText` throws when nothing matches, so this line is a check: `onClose` has run, but
  // `isOpen` is still true and the sheet has to stay.
  screen.getByText('Choose a site');

  screen.rerender(sheet(false));
  expect(screen.queryByText('Choose a site')).toBeNull();
});

test('a confirmation stays through back key and outside press, and starts running work only once', () => {
  const [send, close] = [jest.fn(), jest.fn()];
  const popup = (isSending: boolean) => (
    <ConfirmationPopup
      isVisible
      header="Sure?"
      actions={[
        { text: 'Send', action: send, theme: ButtonTheme.DARK, showIndicator: isSending },
        { text: 'Cancel', action: close, theme: ButtonTheme.LIGHT },
      ]}
    />
  );
  render(popup(false));
  pressBackKey();
  fireEvent.press(screen.getByTestId('outside', { includeHiddenElements: true }));
  fireEvent.press(screen.getByRole('button', { name: 'Send' }));
  expect(send).toHaveBeenCalledTimes(1);

  screen.rerender(popup(true));
  fireEvent.press(screen.getByRole('button', { name: 'Send' }));
  fireEvent.press(screen.getByRole('button', { name: 'Cancel' })); // it can't be called off any more
  // Counted over the whole test: the one call of `send` comes from the press before the work
  // began, and neither press during it adds another.
  expect([send, close].map(({ mock }) => mock.calls.length)).toEqual([1, 0]);
  screen.getByText('Sure?');
});

test('what has just come takes no tap that was meant for what was there before', () => {
  const now = jest.spyOn(performance, 'now').mockReturnValue(1000);
  render(
    <BottomSlider isOpen label="Sites">
      <Text>Choose a site</Text>
    </BottomSlider>,
  );
  // The capture handler is asked directly: true means that the layer takes the touch before its
  // children get it. With the clock at 1000 on arrival it does, and 500 ms later it lets touches
  // through.
  const keepsTaps = screen.getByLabelText('Sites').props.onStartShouldSetResponderCapture;
  expect(keepsTaps()).toBe(true);
  now.mockReturnValue(1500);
  expect(keepsTaps()).toBe(false);
});
