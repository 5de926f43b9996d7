import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { answer, isServicePath } from './http/answer';
import { Call, readBody } from './http/call';
import { corsHeaders } from './http/cors';
import { Reply } from './http/reply';
import { createStaticFiles } from './http/staticFiles';
import { createWorld } from './world';

export interface SandboxOptions {
  /** 0 takes any free port. */
  port: number;
  host?: string;
  /** The built browser app. */
  appFolder?: string;
  /** What time it is for the services when they start. */
  now?: Date;
}

function send(request: IncomingMessage, response: ServerResponse, { status, headers, body }: Reply) {
  const length = status === 204 || status === 304 ? {} : { 'Content-Length': Buffer.byteLength(body) };
  response.writeHead(status, { ...headers, ...length });
  response.end(request.method === 'HEAD' ? undefined : body);
}

export async function startSandbox({ port, host = '127.0.0.1', appFolder = 'dist', now }: SandboxOptions) {
  const world = createWorld(now);
  const serveFile = createStaticFiles(appFolder);

  async function handle(request: IncomingMessage, response: ServerResponse) {
    const call = new Call(request, await readBody(request));
    if (!isServicePath(call.path)) return send(request, response, await serveFile(call));
    const reply = call.method === 'OPTIONS' ? new Reply(204) : await answer(call, world);
    send(request, response, new Reply(reply.status, reply.body, { ...corsHeaders, ...reply.headers }));
  }

  const server = createServer((request, response) => {
    handle(request, response).catch((error) => {
      console.error(`${request.method} request failed:`, error);
      response.destroy();
    });
  });
  await new Promise<void>((resolve, reject) => {
    server.once('error', reject);
    server.listen(port, host, resolve);
  });
  const taken = (server.address() as AddressInfo).port;

  return {
    url: `http://${host === '0.0.0.0' || host === '127.0.0.1' ? 'localhost' : host}:${taken}`,
    port: taken,
    close: () =>
      new Promise<void>((resolve) => {
        server.close(() => resolve());
        server.closeAllConnections();
      }),
  };
}
