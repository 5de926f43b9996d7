/*
 * Reads the Kotlin sources of the installed Expo modules and works out, line by line with
 * patterns, which functions, properties and constructors they define and what types these take.
 * The autolinking tool says which sources count, and the result is kept for later calls. `accepts`
 * then judges a JavaScript value against one of those types.
 */
import { execFileSync } from 'node:child_process';
import { readFileSync } from 'node:fs';

/** One line of a native module's definition in Kotlin. */
export interface Member {
  kind: string;
  /** The class within the module that it belongs to, or "View". */
  owner?: string;
  name: string;
  /** The Kotlin types of its parameters, without the object itself. */
  takes: string[];
}

interface Linked {
  modules: { projects: { sourceDir: string; modules: { classifier: string }[] }[] }[];
}

const group = /^ *(?:Class(?:<\w+>)?\((?:"(\w+)"|(\w+)::class)|(View)\()/;
/**
 * `AsyncFunction("open") { path: String, promise: Promise ->` gives the kind AsyncFunction, the
 * name open and the parameters before the arrow.
 */
const member =
  /^ *(\w*Function|Property|Constant|Constructor)\b(?:<.*>)?(?:\("(\w+)"(?:, this@\w+::(\w+))?\))?(?: Coroutine)?(?: \{ ?(.*?)->)?/;

/**
 * Splits only at commas before a `name: `, so `Map<String, Int>` stays whole. A Promise is
 * dropped, as the caller doesn't pass it.
 */
const typesIn = (parameters = '') =>
  parameters.split(/,\s*(?=\w+: )/).flatMap((each) => /: (?!Promise)(.+?)\s*$/.exec(each)?.[1] ?? []);

function membersIn(source: string): Member[] {
  // Indentation stands for nesting: a member belongs to the last class or view only while it is
  // indented deeper than that line.
  let owner: { name: string; depth: number } | undefined;
  return source.split('\n').flatMap((line) => {
    const depth = line.search(/\S/);
    const named = group.exec(line)?.slice(1).find(Boolean);
    if (named) owner = { name: named, depth };
    const [, kind, name = 'new', reference, own] = member.exec(line) ?? [];
    if (!kind) return [];
    const isOwned = owner !== undefined && depth > owner.depth;
    // A member given as `this@Module::name` has no parameters on its own line, so they come from
    // that function's declaration in the same source.
    const parameters = reference ? new RegExp(`fun ${reference}\\(([^)]*)\\)`).exec(source)?.[1] : own;
    // Within a class the first parameter is the object itself, except for static functions and
    // constructors.
    const takes = typesIn(parameters).slice(isOwned && !/^(Static|Constructor)/.test(kind) ? 1 : 0);
    return { kind, name, takes, owner: isOwned ? owner!.name : undefined };
  });
}

let modules: Map<string, Member[]> | undefined;

/** What the native modules of the installed packages offer, by module, as an Android build would link them. */
export const nativeModules = () => (modules ??= readNativeModules());

function readNativeModules() {
  const linked = execFileSync('node_modules/.bin/expo-modules-autolinking', ['resolve', '-p', 'android', '--json']);
  const projects = (JSON.parse(String(linked)) as Linked).modules.flatMap((each) => each.projects);
  const sources = projects.flatMap(({ sourceDir, modules }) =>
    modules.map(({ classifier }) => readFileSync(`${sourceDir}/src/main/java/${classifier.replaceAll('.', '/')}.kt`, 'utf8')),
  );
  return new Map(sources.map((source) => [/\bName\("(\w+)"\)/.exec(source)?.[1] ?? '', membersIn(source)]));
}

/**
 * The first pattern that fits decides, so the one that matches everything has to stay last.
 */
const simple: [RegExp, (value: unknown) => boolean][] = [
  [/^(String|UR[IL]|Uri)$/, (value) => typeof value === 'string'],
  [/^(Int|Long|Float|Double)$/, (value) => typeof value === 'number'],
  [/^Boolean$/, (value) => typeof value === 'boolean'],
  [/^(ByteArray|TypedArray|\w*ArrayBuffer)$/, ArrayBuffer.isView],
  [/^List</, Array.isArray],
  [/./, (value) => typeof value !== 'function'],
];

/** Whether Android would convert the value to the Kotlin type. */
export function accepts(type: string, value: unknown): boolean {
  if (value === undefined || value === null) return type.endsWith('?');
  const plain = type.replace(/\?$/, '');
  const either = /^Either\w*<(.*)>$/.exec(plain)?.[1];
  // `Either<String, Int>?` takes 5: the question mark is cut off, String refuses it and Int
  // accepts it.
  if (either) return either.split(', ').some((each) => accepts(each, value));
  return simple.find(([pattern]) => pattern.test(plain))![1](value);
}
