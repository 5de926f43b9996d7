/*
 * Runs one scenario against the phone's and the browser's stack navigator, so that both keep the
 * same rules for going back. Three places link to one another through `navigate`; the test presses
 * the links, reads the text on the screen and calls the registered back handler by hand.
 * Navigating to a route that is already open must return to it instead of adding a second copy.
 */
import { NavigationContainer, useNavigation } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { BackHandler, Text } from 'react-native';
import { useParams } from '@/services/navigation';
import { createStackNavigator as phoneStack } from './stack.native';
import { createStackNavigator as browserStack } from './stack.web';

const places = ['Leaves', 'ApplyLeaves', 'LeaveDateSelection'] as const;

/** Its name, and where one can go from it. */
function Place({ name }: { name: (typeof places)[number] }) {
  const navigation = useNavigation();
  const { empId } = useParams<'Leaves'>();
  return (
    <>
      <Text>{`${name} of ${empId}`}</Text>
      <Text onPress={() => navigation.navigate('ApplyLeaves', { empId: 'me' })}>form</Text>
      <Text onPress={() => navigation.navigate('LeaveDateSelection', { isStart: true })}>dates</Text>
      <Text onPress={() => navigation.navigate('Leaves', { empId: 'me' })}>list</Text>
    </>
  );
}

describe.each([
  ['phone', phoneStack],
  ['browser', browserStack],
])('%s', (_, createStack) => {
  const go = (name: string) => fireEvent.press(screen.getByText(name));
  const shown = () => screen.getByText(/ of /).props.children;

  test('navigate leads back to the open list, and the back key agrees', async () => {
    const Stack = createStack();
    const back = jest.spyOn(BackHandler, 'addEventListener');
    render(
      <NavigationContainer>
        <Stack.Navigator>
          {places.map((name) => (
            <Stack.Screen key={name} name={name}>
              {() => <Place name={name} />}
            </Stack.Screen>
          ))}
        </Stack.Navigator>
      </NavigationContainer>,
    );
    // Lets work that was queued while mounting finish before the first press.
    await act(async () => undefined);
    const pressBack = () => {
      let isTaken;
      act(() => {
        // The handler registered last is the one in force; its answer says whether the key was
        // used.
        isTaken = (back.mock.calls.at(-1)![1] as () => boolean)();
      });
      return isTaken;
    };
    ['form', 'dates', 'form'].forEach(go);
    expect(shown()).toBe('ApplyLeaves of me');
    // The second "form" returns to the open form and drops the dates above it, so a single back
    // reaches the list, which was opened without `empId`.
    expect([pressBack(), shown()]).toEqual([true, 'Leaves of undefined']);
    ['form', 'dates', 'list'].forEach(go);
    expect(shown()).toBe('Leaves of me');
    // The list is the lowest entry again, so the key is left to the system.
    expect(pressBack()).toBe(false);
  });
});
