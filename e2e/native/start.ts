/*
 * Runs the app's bundle in a context of its own, with the native side made from the device, and
 * hands back what is needed to drive it. The app's calls reach the device through the modules, and
 * the device's events reach the app through `call`. Both depend on `isRunning`, so an ended app
 * falls silent while the device lives on for the next start.
 */
import { readFileSync } from 'node:fs';
import { createContext, runInContext, Script } from 'node:vm';
import type { Device } from './device';
import { answersOf } from './expoAnswers';
import { createExpo, type Perform } from './modules';
import { reactNativeModules } from './reactNative';
import { Screen } from './screen';

/** The phone's engine is behind Node's, and the app has a clock of its own. */
const prepare = `
for (const name of ['toSorted', 'toReversed', 'toSpliced', 'with']) delete Array.prototype[name];
for (const holder of [Object, Map]) delete holder.groupBy;
Date = class extends Date {
  constructor(...given) { super(...(given.length ? given : [now()])); }
  static now = now;
};`;

/** The app's release code, for all its starts. */
export const readCode = (bundle: string, change = (source: string) => source) =>
  new Script(change(readFileSync(bundle, 'utf8')), { filename: bundle });

/** Starts the app as Android does. */
export async function start(code: Script, device: Device, now: () => number) {
  const screen = new Screen();
  // The app fills this while its code runs, so nothing can be called by name before that.
  const callable: Record<string, () => Record<string, (...given: unknown[]) => void>> = {};
  let isRunning = true;
  /** What Android calls of the app's own modules. */
  const call = (module: string, method: string, ...given: unknown[]) => isRunning && callable[module]!()[method]!(...given);
  const emit = (...event: unknown[]) => call('RCTDeviceEventEmitter', 'emit', ...event);
  const whileRunning =
    (schedule: typeof setTimeout | typeof setInterval) =>
    (work: (...given: unknown[]) => void, time?: number, ...given: unknown[]) =>
      schedule(() => isRunning && work(...given), time);
  /** An app that has ended begins no more, and hears of nothing. */
  const perform: Perform = async (name, work) => {
    // The delay comes before the work, so an app that ends in the meantime doesn't begin it.
    await device.takeTime(name);
    const result = isRunning && (await work());
    // A promise that never settles keeps the ended app's code waiting, where an empty result would
    // let it run on.
    return isRunning ? result : new Promise(() => undefined);
  };
  const modules = reactNativeModules(device, emit, perform);

  const nativeSide = createExpo(await answersOf(device), device.refuse, perform);
  // A later start replaces this, so the notifications reach the newest app. Between an end and the
  // next start events are dropped, and only `lastResponse` keeps a tap.
  device.notifications.tellApp = (module, event, body) => isRunning && nativeSide.modules[module].emit(event, body);

  const context = createContext({
    now,
    console: { ...console, log: () => undefined, warn: () => undefined },
    setTimeout: whileRunning(setTimeout),
    setInterval: whileRunning(setInterval),
    clearTimeout,
    clearInterval,
    // Frames are timed by the same clock as `nativePerformanceNow`, which doesn't follow the app's
    // shifted time.
    requestAnimationFrame: (draw: (time: number) => void) => setTimeout(() => draw(performance.now()), 8),
    cancelAnimationFrame: clearTimeout,
    nativePerformanceNow: () => performance.now(),
    btoa,
    atob,
    TextEncoder,
    Uint8Array,
    ArrayBuffer,
    HermesInternal: { hasPromise: () => true, getRuntimeProperties: () => ({}) },
    RN$Bridgeless: true,
    RN$registerCallableModule: (name: string, get: () => never) => void (callable[name] = get),
    // Whatever lands here makes the walk's next wait fail, with the stack in its message.
    RN$handleException: ({ stack, message }: Error) => device.problems.push(stack ?? message),
    RN$LegacyInterop_UIManager_getConstants: () => ({}),
    RN$LegacyInterop_UIManager_getConstantsForViewManager: () => ({}),
    RN$LegacyInterop_UIManager_getDefaultEventTypes: () => ({}),
    __nativeComponentRegistry__hasComponent: () => true,
    __turboModuleProxy: modules,
    nativeModuleProxy: new Proxy({}, { get: (_, name) => modules(String(name)) }),
    nativeFabricUIManager: screen.renderer,
    expo: nativeSide,
  });
  // Has to run before the bundle, which may look at the built-in objects as soon as it loads.
  runInContext(prepare, context);
  code.runInContext(context);
  let rootTag = 1;
  const draw = () => call('AppRegistry', 'runApplication', 'main', { rootTag, initialProps: {} });
  draw();
  /** Android makes the app's window anew, as with another size of letters, and the code runs on. */
  const redraw = () => {
    runInContext(`RN$stopSurface(${rootTag})`, context);
    // Gives 1, 11, 21 and so on, since React Native's root tags leave 1 when divided by ten.
    rootTag += 10;
    draw();
  };
  const pressBack = () => screen.closeWindow() || emit('hardwareBackPress');
  // Ending only turns the flag. Timers already set still fire, but their work is skipped.
  return { screen, call, emit, pressBack, redraw, end: () => void (isRunning = false) };
}
