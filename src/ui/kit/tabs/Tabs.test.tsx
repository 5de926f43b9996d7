/*
 * Runs the tabs inside a real navigator and switches them by press and by drag. Each tab's content
 * reports to `loads` whenever it learns that it is shown, which tells a tab that was merely kept
 * from one that was opened again.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useEffect } from 'react';
import { Text } from 'react-native';
import { Tabs, useIsTabShown } from './Tabs';

const Stack = createNativeStackNavigator();
const loads = jest.fn();

function Content({ name }: { name: string }) {
  const isShown = useIsTabShown();
  useEffect(() => {
    if (isShown) loads(name);
  }, [isShown, name]);
  return <Text>{`the ${name}`}</Text>;
}

const tab = (key: string) => ({ key, label: key, content: <Content name={key} /> });
const onPress = jest.fn();

const open = () => {
  render(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="Logs">{() => <Tabs tabs={['week', 'month', 'year'].map(tab)} onPress={onPress} />}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
  // Lets pending updates finish, so tests have to await `open`.
  return act(async () => undefined);
};

const drag = (from: number, to: number, down = 0) => {
  const at = (pageX: number, pageY: number) => ({ nativeEvent: { pageX, pageY } });
  const area = screen.getByText(/^the /);
  fireEvent(area, 'startShouldSetResponderCapture', at(from, 0));
  // `fireEvent` returns what the handler returned, so the release is sent only for a drag that the
  // tabs have claimed.
  const isTaken = fireEvent(area, 'moveShouldSetResponder', at(to, down));
  if (isTaken) fireEvent(area, 'responderRelease', at(to, down));
};

test('a tab is drawn when it is first opened, stays, and learns each time that it is shown', async () => {
  await open();
  expect(screen.queryByText('the month')).toBeNull();
  fireEvent.press(screen.getByRole('tab', { name: 'month' }));
  screen.getByText('the month');
  expect(screen.getByText('the week', { includeHiddenElements: true })).not.toBeVisible();
  fireEvent.press(screen.getByRole('tab', { name: 'week' }));
  // The week loads again on the way back, although its content was never removed. The tab open at
  // the start reports no press.
  expect(loads.mock.calls.flat()).toEqual(['week', 'month', 'week']);
  expect(onPress.mock.calls.flat()).toEqual(['month', 'week']);
});

// A drag of -100 opens the next tab. One of -20 is too short, and -50 across with 200 down counts
// as scrolling.
test.each([
  ['to the left', [200, 100], 'the month'],
  ['to the right, before the first tab', [100, 200], 'the week'],
  ['a little', [200, 180], 'the week'],
  ['down the list', [200, 150, 200], 'the week'],
])('a finger drawn %s', async (_, way, shown) => {
  await open();
  drag(...(way as [number, number, number?]));
  screen.getByText(shown);
});
