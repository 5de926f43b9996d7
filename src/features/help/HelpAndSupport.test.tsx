/*
 * Renders the help page in a real store and navigator for a person whose organisation has no
 * tickets, and checks both what is shown and that no request goes out.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { http } from '@/session';
import { store } from '@/store';
import { personLoaded } from '@/store/testing/personLoaded';
import HelpAndSupport from './HelpAndSupport';

const Stack = createNativeStackNavigator();

test('an organisation without tickets sees the answers alone, and nobody is asked anything', async () => {
  const desk = jest.fn();
  globalThis.fetch = desk;
  const services = jest.spyOn(http, 'request');
  // The person does report to somebody, so a missing "Contact Manager" is not for want of a
  // manager.
  store.dispatch(personLoaded({ orgId: 'elsewhere', reportsTo: 'emp-1', user: { empId: 'emp-2' } }));
  render(
    <Provider store={store}>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="HelpAndSupport" component={HelpAndSupport} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  // Lets pending effects and promises run first; a request started by them would otherwise go
  // unnoticed.
  await act(async () => undefined);
  screen.getByText('Login failure');
  for (const text of ['Attendance', 'Your Queries', 'Contact Manager']) expect(screen.queryByText(text)).toBeNull();
  expect(desk).not.toHaveBeenCalled();
  expect(services).not.toHaveBeenCalled();
});
