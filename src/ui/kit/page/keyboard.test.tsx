/*
 * Plays a form through a page layout, a list layout and the keyboard's opening, and checks the two
 * results: padding under the page and a scroll to the focused field. Each step builds on the sizes
 * reported before it.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { DeviceEventEmitter, ScrollView, TextInput } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { size } from '@/ui/theme';
import { Form } from './Form';

const layout = (y: number, height: number) => ({ persist: () => undefined, nativeEvent: { layout: { x: 0, y, width: 360, height } } });

test('the button and the field that is typed into stay above the keyboard', async () => {
  render(
    <SafeAreaInsetsContext value={{ top: 24, bottom: 0, left: 0, right: 0 }}>
      <Form submitText="Send" isValid onSubmit={jest.fn()}>
        <TextInput />
      </Form>
    </SafeAreaInsetsContext>,
  );
  const fields = screen.UNSAFE_getByType(ScrollView);
  fireEvent(screen.root!, 'layout', layout(56, 560));
  fireEvent(fields, 'layout', layout(0, 480));
  // The page ends at 24 + 56 + 560 = 640 on the screen and the keyboard starts at 400, so it
  // covers 240.
  await act(async () => DeviceEventEmitter.emit('keyboardDidShow', { endCoordinates: { screenX: 0, screenY: 400, width: 360, height: 300 } }));
  expect(screen.root).toHaveStyle({ paddingBottom: 240 }); // down from where the page ends below the status bar

  const scrollTo = jest.spyOn(fields.instance, 'scrollTo');
  jest.spyOn(TextInput.State, 'currentlyFocusedInput').mockReturnValue({
    measureLayout: (_content: unknown, tell: (...place: number[]) => void) => tell(0, 400, 300, 44),
  } as never);
  // The padding leaves 480 - 240 = 240 of the list, while the field ends at 444. The mocks have to
  // be in place before this layout, which sets off the scroll.
  fireEvent(fields, 'layout', layout(0, 240));
  expect(scrollTo).toHaveBeenCalledWith({ y: 400 + 44 + size[8] - 240 });
});
