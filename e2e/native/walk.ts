// Walks through the phone's release code, with stand-ins for what Android gives. A feature that uses a native module adds
// its steps at the end of the walk; what the module takes is read from its package, and what it answers is a line in
// expoAnswers.ts (or reactNative.ts, where the library isn't Expo's).
import { setTimeout as wait } from 'node:timers/promises';
import { startSandbox } from '../../sandbox';
import { Device } from './device';
import { readCode, start } from './start';

/**
 * All steps share one device and one sandbox, and a restart replaces only the app. What an earlier
 * step stored, downloaded or was refused is therefore still there, and steps can't be moved
 * freely.
 */
async function walk(bundle: string) {
  const { control, url } = await startSandbox({ port: 0 });
  const device = new Device(url);
  // The app's time is the real time plus the sandbox's shift, so both sides agree on the hour of a
  // marking.
  const now = () => Date.now() + control.state().clockShift;
  // Five past nine in the time zone that is set before the walk begins.
  control.setClock(new Date(new Date().setHours(9, 5, 0, 0)));
  const code = readCode(bundle);
  let app = await start(code, device, now);

  // Looks every 50 ms until `find` gives something truthy, for at most 20 seconds of real time,
  // whatever the app's clock says. A problem reported by the app ends the wait early.
  async function until<Found>(what: unknown, find: () => Found) {
    for (const end = Date.now() + 20_000; Date.now() < end && !device.problems.length; await wait(50)) {
      const found = find();
      if (found) return found;
    }
    throw new Error([`Never came: ${what}`, `On the screen: ${app.screen.text()}`, ...device.problems].join('\n\n'));
  }
  const see = (text: RegExp) => until(text, () => text.test(app.screen.text()));
  // A button that is missing or disabled is tried again. The first press that lands ends the wait,
  // so it is pressed once.
  const press = (name: RegExp) => until(name, () => app.screen.press(name));
  const restart = async () => {
    // The old app has to end first, or two would answer the same device. The helpers read `app`
    // anew at each use and so follow the change.
    app.end();
    app = await start(code, device, now);
  };
  // Sets the state for code that asks and sends the event for code that listens.
  const switchNetwork = (isOnline: boolean) => {
    device.isOnline = isOnline;
    app.emit('netInfo.networkStatusDidChange', { isConnected: isOnline });
  };
  // One string such as `LOG_IN,LOG_OUT` checks the number and the order of the markings together.
  const markings = () => control.received().markings.map(({ reply }) => reply.type).join();

  const signIn = async (person: string) => {
    // No page is really loaded in the web view. Its address is read from the view's props, the
    // person is posted there, and the answer is handed to the app as a link that opens it.
    const { newSource, source = newSource } = await until('the sign-in page', () => app.screen.find(/WebView/)?.props);
    const answer = await fetch(source.uri, { method: 'POST', body: JSON.stringify({ person }) });
    app.emit('url', await answer.json());
  };

  const signOut = async () => {
    await press(/^Profile$/);
    await press(/^Logout$/);
  };

  // Fits both the exact and the rough location permission. Later only the exact one is refused,
  // which leads to a different message.
  device.refused = /LOCATION/;
  await signIn('emp-asha');
  await until('the push token', () => control.requests().some(({ path }) => /device-token/.test(path)));
  await press(/^Attendance$/);
  await see(/Location access is denied/);
  await press(/^Try again$/);
  await until('a refusal for good', () => !device.canAsk('android.permission.ACCESS_FINE_LOCATION'));
  device.refused = /FINE_LOCATION/;
  await press(/^Try again$/); // now by the system's settings
  await see(/Your exact location is needed/);
  device.refused = undefined;
  device.hasPosition = false;
  await press(/^Try again$/);
  await see(/Your location is taking too long/);
  device.hasPosition = true;
  await press(/^Try again$/);

  await press(/^Verify face$/);
  await press(/^Take the picture$/);
  await see(/Your shift has started/);
  // The text on the screen shows only what the app believes. This waits until the sandbox has
  // received the marking.
  await until('the marking', () => markings() === 'LOG_IN');

  await restart();
  await press(/^Attendance$/);
  await see(/Your shift has started/);
  app.redraw();
  await press(/^Attendance$/);
  await see(/Your shift has started/);

  // The network goes before the restart, so the app starts offline. Nine hours on it is 18:05, and
  // the end of the shift has to be kept on the phone until the network is back.
  switchNetwork(false);
  control.shiftClock(control.state().clockShift + 9 * 3600_000);
  await restart();
  await press(/^Attendance$/);
  await press(/^End Shift$/);
  await press(/^Take the picture$/);
  await see(/Shift ended successfully/);
  switchNetwork(true);
  await until('the stored marking', () => markings() === 'LOG_IN,LOG_OUT');

  await restart();
  await press(/^Salary$/);
  await press(/^Download$/);
  await until('the download', () => device.downloads.length);
  // The app ends while the file is still on its way, so the download has to finish without it.
  app.end(); // the phone goes on by itself
  await until('the payslip', () => device.downloads.some(({ name, state }) => /^Payslip_[-\d]+\.pdf$/.test(name) && state === 'done'));

  await restart();
  await press(/^Salary$/);
  await press(/^Tax declaration$/);
  await press(/^Upload Documents$/);
  await press(/^Upload more$/);
  await see(/Proof 1/);

  await press(/^Profile$/);
  await press(/^My\s+Documents/);
  await press(/^My Salary Documents/);
  await press(/^Download Salary/);
  await see(/Payslip[A-Z][a-z]+\d+\.pdf/);
  await press(/^Ok$/);
  await press(/^Salary: Payslip December/);
  await until('the viewer', () => device.viewed.includes(device.downloads.at(-1)!.address));

  control.expireTokens();
  // The renewal of the expired tokens gets lost without an error. An empty list of faults shows
  // that the request was made, and the change of network then has to get the app going again.
  control.addFault({ path: '/auth/token', lose: 'request', isSilent: true });
  await press(/^Notifications$/);
  await until('the renewal that gets no answer', () => control.state().faults.length === 0);
  switchNetwork(false);
  switchNetwork(true);
  await press(/^Home$/);
  await press(/^Home$/); // from the page that was left there
  await press(/^Salary$/);
  await see(/Current Salary/i);

  await restart();
  await signOut();
  await signIn('emp-neha');
  await press(/^Select Language & Continue$/);
  await press(/^Attendance$/);
  await press(/^Capture photo$/);
  await press(/^Take the picture$/);
  await see(/Face Registration Successful/);

  await signOut();
  await signIn('emp-imran');
  // Without a web view the pattern is tested against the word "undefined", which fits neither
  // address used here.
  const isAt = (path: RegExp) => path.test(app.screen.find(/WebView/)?.props.newSource.uri);
  await until('the home page', () => isAt(/pwa\/home/));
  if (!device.cookies.has('access_token')) throw new Error('The home page knows nobody');

  const { notifications } = device;
  const linkTo = (page: string) => ({ branchIoLink: `https://links.sandbox.invalid/?page=${page}` });
  const comesTo = (page: string) => until(page, () => device.cookies.get('deeplink_data')?.includes(page));
  // Data alone doesn't make the library ask the app how to show it. It can appear in `shown` only
  // if the app schedules a notification itself.
  notifications.receivePush({ title: 'A new shift', body: 'It starts at six', ...linkTo('shifts') });
  const { content, isSilent } = await until('the message', () => notifications.shown[0]);
  if (content.body !== 'It starts at six' || isSilent) throw new Error('Nobody notices the message');
  notifications.tap(notifications.shown[0]!);
  await comesTo('shifts');
  notifications.receivePush({}, { title: 'Payslip', body: 'It is there' });
  await until('the text for the phone', () => notifications.shown[1]?.content.body === 'It is there');
  // Counts messages that the app lets sound without showing them, which would be heard beside the
  // one it shows.
  if (notifications.loneSounds) throw new Error('The message sounds twice');
  app.emit('appStateDidChange', { app_state: 'background' });
  notifications.tapPush(linkTo('leaves'));
  await comesTo('leaves');
  app.end();
  // No app is running, so the tap is only kept as the last response, and the next start has to
  // find it there.
  notifications.tapPush(linkTo('feeds'));
  await restart();
  await comesTo('feeds');

  const { messagingModuleName } = await until('the home page', () => app.screen.find(/WebView/)?.props);
  // Most phones tell only the origin of who speaks.
  const say = (data: string, from = url) =>
    app.call('RNCWebViewMessagingModule', 'onMessage', {
      nativeEvent: { data, url: from, canGoBack: false },
      messagingModuleName,
    });
  // A message from another origin must not sign anyone out. The shifts page that opens next shows
  // that the person is still signed in.
  say('logout', 'https://other.invalid');
  say('shifts');
  await see(/Upcoming Shifts/);
  say('logout');
  await until('the sign-in page', () => isAt(/authorize/));
  if (device.cookies.size) throw new Error(`Cookies stay: ${[...device.cookies.keys()]}`);

  // Catches problems reported after the last wait had already found what it looked for.
  if (device.problems.length) throw new Error(device.problems.join('\n\n'));
}

// Must be set before the walk computes its first local hour.
process.env.TZ = 'Asia/Kolkata';
// Exits by itself in both cases, as open servers or timers could keep the process alive.
walk(process.argv[2]!).then(
  () => process.exit(0),
  (error) => {
    console.error(error);
    process.exit(1);
  },
);
