import { canBeEmpty, optionalValues, sandboxValues, type Config } from './keys';

type Environment = Record<string, string | undefined>;

type Required = keyof typeof sandboxValues;

/**
 * The settings of one build. Without `ENV` it is a sandbox build; any other has to give every key a value, and the
 * first one missing stops it.
 */
export function readConfig(environment: Environment): Config {
  const isSandbox = !environment.ENV;
  const isMissing = (key: string) =>
    sandboxValues[key as Required] !== '' && (canBeEmpty.includes(key) ? environment[key] === undefined : !environment[key]);
  const missing = isSandbox ? undefined : Object.keys(sandboxValues).find(isMissing);
  if (missing) throw new Error(`Setting ${missing} is missing: a build with ENV=${environment.ENV} needs it.`);
  const optional = Object.entries(optionalValues).map(([key, value]) => [
    key,
    isSandbox ? value.replace('{sandbox}', '{host}') : value.replace(/^\{sandbox\}.*/, ''),
  ]);
  const defaults: Record<string, string> = { ...sandboxValues, ...Object.fromEntries(optional) };
  return Object.fromEntries(
    Object.entries(defaults).map(([key, value]) => [key, environment[key] ?? value]),
  ) as Config;
}
