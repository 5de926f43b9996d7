import type { Device } from './device';
import { atOnce } from './modules';

type Tell = (...given: unknown[]) => void;

interface Sent {
  string?: string;
  formData?: { fieldName: string; string?: string; uri?: string; headers: [string, string][] }[];
}

/**
 * In physical pixels. Divided by the scale of 3 this gives 360 by 740 points, the box that the
 * screen reports as its layout, so the two have to change together.
 */
const size = { width: 1080, height: 2220, scale: 3, fontScale: 1, densityDpi: 480 };

/** Modules that only need to be there. */
const silent = `NativeReactNativeFeatureFlagsCxx NativeIdleCallbacksCxx FileReaderModule WebSocketModule ImageLoader
  StatusBarManager I18nManager DeviceEventManager SoundManager ToastAndroid Vibration RNCWebViewModule
  RNCSafeAreaContext RNSModule RNMapsAirModule`.split(/\s+/);

/** Files of a form are read from their address as they are sent, and need a type. Their headers name them. */
function bodyOf({ string, formData }: Sent, { readFile, refuse }: Device) {
  // A request without a form passes its string on. One with neither gives undefined, which sends
  // no body.
  if (!formData) return string;
  const form = new FormData();
  for (const { fieldName, string: text = '', uri, headers } of formData) {
    if (!uri) form.append(fieldName, text);
    else {
      // The names are looked up in lower case exactly as written here, so a header spelled
      // `Content-Type` would count as missing.
      const [type, disposition = ''] = ['content-type', 'content-disposition'].map((header) => new Map(headers).get(header));
      if (!type) refuse(`The file "${fieldName}" of a form has no type`);
      // From `form-data; name="proof"; filename="a.pdf"` this takes `a.pdf`.
      const name = /filename="(.*)"/.exec(disposition)?.[1] ?? 'blob';
      form.append(fieldName, new File([Buffer.from(readFile(uri), 'base64')], name, { type }));
    }
  }
  return form;
}

/** React Native's own modules, and those of libraries that aren't Expo's. */
export function reactNativeModules(device: Device, emit: Tell, perform = atOnce) {
  const { values, cookies } = device;
  // Turns plain work into the callback style of this library: `tell(null, found)` on success,
  // `tell(error)` when the work throws. Both handlers sit in one `then`, so an error thrown by the
  // success callback doesn't call it a second time.
  const stored =
    <Given>(work: (given: Given) => unknown) =>
    (given: Given, tell: Tell) =>
      void perform('AsyncStorage', () => work(given)).then((found) => tell(null, found), tell);
  const modules: Record<string, object> = {
    ...Object.fromEntries(silent.map((name) => [name, {}])),
    PlatformConstants: { getConstants: () => ({ Version: 34, Release: '14', reactNativeVersion: {} }) },
    SourceCode: { getConstants: () => ({ scriptURL: 'assets://index.android.bundle' }) },
    DeviceInfo: { getConstants: () => ({ Dimensions: { windowPhysicalPixels: size, screenPhysicalPixels: size } }) },
    AppState: { getConstants: () => ({ initialAppState: 'active' }) },
    NativeDOMCxx: { linkRootNode: () => ({}) },
    NativeMicrotasksCxx: { queueMicrotask },
    NativeAnimatedModule: {
      // An animation jumps to its final value after 20 ms, without steps between.
      startAnimatingNode: (_id: number, _node: number, { toValue: value }: { toValue: number }, end: Tell) =>
        setTimeout(() => end({ finished: true, value }), 20),
    },
    DialogManagerAndroid: {
      getConstants: () => ({ buttonClicked: 'clicked', buttonPositive: 1 }),
      // Answers at once as if the positive button was pressed, so code that waits for a dialog
      // goes on without a step in the walk.
      showAlert: (_words: object, _fail: Tell, answer: Tell) => answer('clicked', 1),
    },
    PermissionsAndroid: {
      checkPermission: async (name: string) => device.isGranted(name),
      requestPermission: (name: string) => device.ask(name).then(() => device.answerTo(name)),
    },
    IntentAndroid: {
      getInitialURL: async () => null,
      async openSettings() {
        device.openSettings();
        // Coming back from the settings makes the app active again. An app that checks its
        // permissions at that moment needs this event.
        emit('appStateDidChange', { app_state: 'active' });
      },
    },
    Networking: {
      async sendRequest(
        ...[method, url, id, headers, data, kind, , timeout]: [string, string, number, [string, string][], Sent, 'text' | 'base64', boolean, number]
      ) {
        // A timeout of 0 means no limit. Made into a signal, it would abort the request at once.
        const signal = timeout ? AbortSignal.timeout(timeout) : undefined;
        // Stays undefined when the answer has been passed on, and is the error's message when
        // sending fails.
        const failure = await device.send(url, { method, headers, body: bodyOf(data, device), signal }).then(
          async (answer) => {
            emit('didReceiveNetworkResponse', [id, answer.status, Object.fromEntries(answer.headers), url]);
            const bytes = Buffer.from(await answer.arrayBuffer());
            emit('didReceiveNetworkData', [id, bytes.toString(kind === 'text' ? 'utf8' : 'base64')]);
          },
          (error: Error) => error.message,
        );
        emit('didCompleteNetworkResponse', [id, failure, signal?.aborted]);
      },
    },
    RNCAsyncStorage: {
      multiGet: stored((keys: string[]) => keys.map((key) => [key, values.get(key) ?? null])),
      multiSet: stored((pairs: [string, string][]) => {
        // Comes before the first write, so that an error here leaves none of the pairs stored.
        device.checkSpace('values');
        for (const [key, value] of pairs) values.set(key, value);
      }),
      multiRemove: stored((keys: string[]) => keys.forEach((key) => values.delete(key))),
      getAllKeys: (tell: Tell) => stored(() => [...values.keys()])(undefined, tell),
    },
    CookieManager: {
      setCookie: async (_url: string, { name, value }: { name: string; value: string }) => void cookies.set(name, value),
      clearAll: async () => cookies.clear(),
    },
    RNCNetInfo: { getCurrentState: async () => ({ isConnected: device.isOnline }) },
    FaceDetection: {
      async detect() {
        // The faces share 1400 pixels side by side: two are 700 wide and begin at 800 and 1500.
        // With none the list is empty and the width goes unused.
        const width = 1400 / device.faces;
        return Array.from({ length: device.faces }, (_, index) => ({ frame: { left: 800 + index * width, top: 1200, width, height: 1600 } }));
      },
    },
  };
  // A member that a module lacks becomes a function that does nothing. This is what lets the
  // silent modules take calls.
  const get = (module: object, member: string | symbol) => Reflect.get(module, member) ?? (() => undefined);
  return (name: string) => modules[name] && new Proxy({ getConstants: () => ({}), ...modules[name] }, { get });
}
