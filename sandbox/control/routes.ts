/*
 * Maps /sandbox/{name} to the control's function of that name, with the JSON body as its argument.
 * Whatever is thrown on the way becomes a refusal, with 400 unless it brings its own status.
 */
import { controlPage } from '../pages/control';
import type { Call } from '../http/call';
import { html, json, picture, Refusal, type Reply } from '../http/reply';
import { portraitOf } from '../portraits';
import type { Control } from './index';

/** The control over HTTP. It sends no CORS headers: other sites have no business here. */
export function answerControl(call: Call, control: Control): Reply {
  const [, , name = '', file = ''] = call.path.split('/');
  if (!name) return html(controlPage());
  try {
    if (name === 'portraits') return picture(portraitOf(file.replace('.jpg', '')));
    // Own keys only: "toString" gets 404 too.
    if (!Object.hasOwn(control, name)) throw new Refusal(404, `There is no switch "${name}"`);
    const isReading = ['state', 'requests', 'received'].includes(name);
    if (call.method !== (isReading ? 'GET' : 'POST')) throw new Refusal(405, 'Read with GET, switch with POST');
    const act = control[name as keyof Control] as (argument: unknown) => unknown;
    // Most switches return nothing, which is answered as {}.
    return json(act(call.body.length ? call.json() : undefined) ?? {});
  } catch (error) {
    if (error instanceof Refusal) return error.toReply();
    return new Refusal(400, (error as Error).message).toReply();
  }
}
