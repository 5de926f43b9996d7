import { installExpoGlobalPolyfill } from 'expo-modules-core/src/polyfill/dangerous-internal';
import { accepts, nativeModules, type Member } from './signatures';

installExpoGlobalPolyfill();
const { expo } = globalThis;

type Holder = Record<string, any>;

/**
 * What native code answers, by "Module.member" or "Module.Class.member": a value, or a function that gets the class's
 * object first, as in Kotlin. Members that aren't named answer nothing. A module's own name gives it constants.
 */
export type Answers = Record<string, unknown>;

type Refuse = (message: string) => never;
/** Does native work that the app waits for. */
export type Perform = (name: string, work: () => unknown) => Promise<unknown>;
export const atOnce: Perform = async (_, work) => work();

function createModule(module: string, members: Member[], answers: Answers, refuse: Refuse, perform: Perform) {
  const made: Holder = Object.assign(new expo.NativeModule(), { __expo_module_name__: module }, answers[module]);
  for (const { kind, owner, name, takes } of members) {
    if (owner)
      made[owner] ??= class extends expo.SharedObject {
        constructor(...given: unknown[]) {
          super();
          (this as Holder).new?.(...given);
        }
      };
    const path = [module, owner, name].filter(Boolean).join('.');
    const answer = answers[path];
    const isStatic = !owner || kind.startsWith('Static');
    function call(this: object, ...given: unknown[]) {
      const wrong = takes.findIndex((type, index) => !accepts(type, given[index]));
      if (wrong >= 0) refuse(`${path} takes ${takes[wrong]}, not ${JSON.stringify(given[wrong])?.slice(0, 80)}`);
      return typeof answer === 'function' ? answer.apply(this, isStatic ? given : [this, ...given]) : answer;
    }
    function callLater(this: object, ...given: unknown[]) {
      return perform(path, () => call.apply(this, given));
    }
    const value = kind.includes('Async') ? callLater : call;
    Object.defineProperty(
      !owner ? made : isStatic ? made[owner] : made[owner].prototype,
      name,
      /Property|Constant/.test(kind) ? { get: call } : { value, writable: true, enumerable: true },
    );
  }
  return Object.assign(made, { ViewPrototypes: { [module]: made.View?.prototype } });
}

/** Expo's side of an Android host: every linked module, as strict about what it is given as its Kotlin types. */
export function createExpo(answers: Answers, refuse: Refuse, perform = atOnce) {
  const modules = [...nativeModules()].map(([name, members]) => [name, createModule(name, members, answers, refuse, perform)]);
  const getViewConfig = () => ({ directEventTypes: { topCameraReady: { registrationName: 'onCameraReady' } }, validAttributes: {} });
  return { ...expo, modules: Object.fromEntries(modules), getViewConfig };
}
