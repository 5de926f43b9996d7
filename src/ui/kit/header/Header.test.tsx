/*
 * Checks the header's help button and notification bell, and the height of the band behind the
 * status bar. The header is rendered as a screen of a real navigator, while event recording is
 * mocked so that its calls can be checked.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { keyValueStore } from '@/platform/storage';
import { createEvent } from '@/services/events';
import { store } from '@/store';
import { CustomStatusBar } from './CustomStatusBar';
import { Header } from './Header';

jest.mock('@/services/events', () => ({ createEvent: jest.fn() }));

const Stack = createNativeStackNavigator();
const navigate = jest.fn();

const open = (props: React.ComponentProps<typeof Header>) => {
  render(
    <NavigationContainer>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="Logs">{() => <Header {...props} />}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
  // Waiting in an empty act lets promises that are already under way settle, and their state
  // changes render, before a test looks at the screen.
  return act(async () => undefined);
};

// Only the exact text "true" turns the help button on; capitals don't count.
test.each([
  ['true', true],
  ['TRUE', false],
  ['false', false],
])('help is offered with %s: %s', async (stored, isShown) => {
  // The setting must be stored before the header is rendered.
  await keyValueStore.setItem('help_support_enabled', stored);
  await open({ title: 'Logs', helpIcon: true });
  expect(screen.queryAllByRole('button', { name: 'Help & Support' })).toHaveLength(isShown ? 1 : 0);
});

test('the bell opens the notifications and the count is recorded', async () => {
  await open({ showNotification: true, notificationCount: 3, navigation: { navigate } as never });
  screen.getByText('3');
  fireEvent.press(screen.getByRole('button', { name: 'Notifications, 3' }));
  expect(createEvent).toHaveBeenCalledWith('ZV_notifications', { new_notification_count: 3 });
  expect(navigate).toHaveBeenCalledWith('Notifications');
});

test('the band behind the phone’s status bar is as high as that', () => {
  // Given metrics make the insets available from the first render. The top differs from the
  // bottom, so taking the wrong edge would give 48 instead of 31.
  const initialMetrics = { insets: { top: 31, right: 0, bottom: 48, left: 0 }, frame: { x: 0, y: 0, width: 360, height: 740 } };
  render(
    <SafeAreaProvider initialMetrics={initialMetrics}>
      <Provider store={store}>
        <CustomStatusBar />
      </Provider>
    </SafeAreaProvider>,
  );
  expect(JSON.stringify(screen.toJSON())).toContain('"height":31');
});
