/*
 * Starts an HTTP server with a world of its own behind it. Each request is read in full and then
 * goes one of four ways: to the push stream, to the control switches, to a service, or to the
 * files of the app. Only service calls pass through the faults and the request log. The caller
 * gets the address, the control for the same world, and a function that closes the server.
 */
import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { setTimeout as wait } from 'node:timers/promises';
import { createControl } from './control';
import { takeFault } from './control/faults';
import { logRequest } from './control/requestLog';
import { answerControl } from './control/routes';
import { answer, isServicePath } from './http/answer';
import { Call, readBody } from './http/call';
import { corsHeaders } from './http/cors';
import { json, Reply } from './http/reply';
import { pathOf } from './http/router';
import { createStaticFiles } from './http/staticFiles';
import { createWorld, type World } from './world';

export type { Control } from './control';

export interface SandboxOptions {
  /** 0 takes any free port. */
  port: number;
  host?: string;
  /** The built browser app. */
  appFolder?: string;
  /** What time it is for the services when they start. */
  now?: Date;
}

const pushPath = pathOf('PUSH_STREAM_URL');

function send(request: IncomingMessage, response: ServerResponse, { status, headers, body }: Reply) {
  // Replies with 204 and 304 carry no body and so no length. The length counts bytes, since
  // letters outside ASCII take more than one. A HEAD request gets the length but not the body.
  const length = status === 204 || status === 304 ? {} : { 'Content-Length': Buffer.byteLength(body) };
  response.writeHead(status, { ...headers, ...length });
  response.end(request.method === 'HEAD' ? undefined : body);
}

/** The service's answer, or that of a fault. */
export async function answerOrFail(call: Call, world: World): Promise<Reply | 'cut' | 'silence'> {
  // Browsers send OPTIONS on their own before a call. Answering it here keeps it from using up a
  // fault.
  if (call.method === 'OPTIONS') return new Reply(204);
  const { until, delay, lose, status, body, isSilent } = takeFault(world.faults, call.method, call.address) ?? {};
  const loss = isSilent ? 'silence' : 'cut';
  // Waiting comes first, so a fault can delay a call and then still lose it, refuse it or let it
  // through.
  await until;
  if (delay) await wait(delay);
  if (lose === 'request') return loss;
  if (status) return json(body ?? {}, status);
  const reply = await answer(call, world);
  // The service has run by now, so its changes stay even though the answer is lost.
  return lose ? loss : reply;
}

async function answerService(request: IncomingMessage, response: ServerResponse, call: Call, world: World) {
  const startedAt = Date.now();
  const reply = await answerOrFail(call, world);
  const isAnswered = reply instanceof Reply;
  logRequest(world.requests, call, isAnswered ? reply.status : 0, world.clock.now(), startedAt);
  // A silent call keeps its connection open without an answer until the client gives up or the
  // sandbox closes.
  if (!isAnswered) return reply === 'cut' && response.destroy();
  return send(request, response, new Reply(reply.status, reply.body, { ...corsHeaders, ...reply.headers }));
}

export async function startSandbox({ port, host = '127.0.0.1', appFolder = 'dist', now }: SandboxOptions) {
  const world = createWorld(now);
  const control = createControl(world);
  const serveFile = createStaticFiles(appFolder);

  async function handle(request: IncomingMessage, response: ServerResponse) {
    const call = new Call(request, await readBody(request));
    // The stream keeps the response open and writes to it later, so nothing may be sent here.
    if (call.path === pushPath) return world.pushes.listen(response, corsHeaders);
    // The switches don't pass through the faults, so a fault can't block its own reset.
    if (/^\/sandbox(\/|$)/.test(call.path)) return send(request, response, answerControl(call, control));
    if (isServicePath(call.path)) return answerService(request, response, call, world);
    return send(request, response, await serveFile(call));
  }

  const server = createServer((request, response) => {
    handle(request, response).catch((error) => {
      // A request that its sender has given up is no fault of the sandbox.
      if (!request.destroyed) console.error(`${request.method} request failed:`, error);
      response.destroy();
    });
  });
  // A port that is already taken is reported as an error event, which would otherwise leave the
  // caller waiting.
  await new Promise<void>((resolve, reject) => {
    server.once('error', reject);
    server.listen(port, host, resolve);
  });
  // With port 0 the real number is known only after listening has begun.
  const taken = (server.address() as AddressInfo).port;

  return {
    url: `http://${host === '0.0.0.0' || host === '127.0.0.1' ? 'localhost' : host}:${taken}`,
    port: taken,
    control,
    close: () =>
      new Promise<void>((resolve) => {
        server.close(() => resolve());
        // `close` waits for open connections to end. Push streams and silent calls don't end by
        // themselves, so they are cut.
        server.closeAllConnections();
      }),
  };
}
