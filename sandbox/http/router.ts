import { optionalValues, sandboxValues, type ConfigKey } from '../../src/platform/config/keys';
import type { Employee } from '../organisation/types';
import type { World } from '../world';
import type { Call } from './call';

/** What a call must carry: the bearer, the token alone, or nothing. */
type Access = 'bearer' | 'token' | 'open';

/** Answers with a `Reply`, or with a value that is sent as JSON. `me` is the signed-in employee. */
export type Answer = (call: Call, world: World, me: Employee) => unknown;
export type OpenAnswer = (call: Call, world: World) => unknown;

/** `routes` is keyed by method and path, such as "GET /org/{orgId}/configs"; the first match answers. */
export type Service =
  | { at: string; access: 'open'; routes: Record<string, OpenAnswer> }
  | { at: string; access: 'bearer' | 'token'; routes: Record<string, Answer> };

export interface Match {
  access: Access;
  answer: Answer;
  params: Record<string, string>;
}

const settings: Record<ConfigKey, string> = { ...sandboxValues, ...optionalValues };
const ownAddress = /^\{(host|sandbox)\}/;

/** The path of a service under the sandbox's own address, from the app's settings. */
export const pathOf = (key: ConfigKey) => settings[key].replace(ownAddress, '').replace(/\?.*$|\/$/, '');

/** First parts of all paths that belong to a service, also to one that isn't built yet. */
export const serviceFolders = Object.values(settings)
  .filter((value) => ownAddress.test(value))
  .map((value) => value.split(/[/?]/)[1]);

/** `{name}` takes one part of the path, `{name*}` the rest of it. */
function compile(template: string): RegExp {
  const source = template
    .replace(/[.?]/g, '\\$&')
    .replace(/\{(\w+)\*\}/g, '(?<$1>.+)')
    .replace(/\{(\w+)\}/g, '(?<$1>[^/]+)');
  return new RegExp(`^${source}$`);
}

export function createRouter(services: Service[]) {
  const routes = services.flatMap(({ at, access, routes: answers }) =>
    Object.entries(answers).map(([route, answer]) => {
      const [method, path] = route.split(' ');
      return { method, pattern: compile(at + path), access, answer: answer as Answer };
    }),
  );
  return (method: string, path: string): Match | undefined => {
    for (const route of routes) {
      const found = route.method === method && route.pattern.exec(path);
      if (found) return { access: route.access, answer: route.answer, params: decode(found.groups ?? {}) };
    }
    return undefined;
  };
}

const decode = (groups: Record<string, string>) =>
  Object.fromEntries(Object.entries(groups).map(([name, value]) => [name, decodeURIComponent(value)]));
