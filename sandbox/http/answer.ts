/*
 * Turns a call to a service into a reply. A call is matched to its route, its sender is looked up
 * unless the route is open, and the route's function is then run with the call, the world and that
 * employee. Whatever refuses the call on the way throws a `Refusal`, which becomes the reply; any
 * other error is logged and answered with 500, so callers of `answer` get a reply in either case.
 */
import { orgId } from '../organisation/ids';
import { services } from '../services';
import { renewDaily, type World } from '../world';
import type { Call } from './call';
import { json, Refusal, Reply } from './reply';
import { createRouter, serviceFolders, type Match } from './router';

const route = createRouter(services);

/** Whether a path belongs to a service rather than to the app's own files. */
export const isServicePath = (path: string) => serviceFolders.includes(path.split('/')[1]);

function signedIn({ headers }: Call, { access }: Match, { organisation, sessions }: World) {
  const [, token] = (access === 'bearer' ? /^Bearer (\S+)$/ : /^(\S+)$/).exec(headers.authorization ?? '') ?? [];
  // A bearer route wants the word Bearer before the token; a token route takes the whole header as
  // the token.
  const userId = token && sessions.userOf(token);
  const me = organisation.employees.find((employee) => employee.userId === userId);
  if (!me) throw new Refusal(401, 'Sign in first');
  return me;
}

async function find(call: Call, world: World): Promise<Reply> {
  const match = route(call.method, call.path);
  if (!match) throw new Refusal(501, `The sandbox does not answer ${call.method} ${call.path} yet`);
  if (match.access !== 'open') renewDaily(world);
  const me = match.access === 'open' ? undefined : signedIn(call, match, world);
  if (match.params.orgId && match.params.orgId !== orgId) throw new Refusal(404, 'There is no such organisation');
  call.params = match.params;
  // `me` is missing only on open routes, whose functions don't take it.
  const value = await match.answer(call, world, me!);
  return value instanceof Reply ? value : json(value);
}

export async function answer(call: Call, world: World): Promise<Reply> {
  try {
    // The await matters: without it a rejection would pass by the catch below.
    return await find(call, world);
  } catch (error) {
    if (error instanceof Refusal) return error.toReply();
    console.error(`${call.method} ${call.path} failed in the sandbox:`, error);
    return new Refusal(500, 'The sandbox itself failed').toReply();
  }
}
