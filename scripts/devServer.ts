/*
 * Starts the sandbox on a free port and puts one HTTP server before it and the bundler. A plain
 * request is sent to one of the two by its path, and the reply is streamed back; upgrades such as
 * WebSockets go to the bundler.
 */
import { createServer, request, type IncomingMessage } from 'node:http';
import { connect } from 'node:net';
import { isServicePath } from '../sandbox/http/answer';
import { startSandbox } from '../sandbox';

/** One address for the app with live reload and for the services, so that the browser sees one origin. */
export async function startDevServer(port: number, bundlerPort: number): Promise<void> {
  const sandbox = await startSandbox({ port: 0 });
  const portOf = ({ url = '/' }: IncomingMessage) => {
    // Parsing drops the query, so /push?x=1 counts as /push. The pattern wants a slash or the end
    // after the word, so it doesn't match /pushed.
    const { pathname } = new URL(url, sandbox.url);
    return isServicePath(pathname) || /^\/(sandbox|push)(\/|$)/.test(pathname) ? sandbox.port : bundlerPort;
  };

  const front = createServer((call, answer) => {
    const { method, url, headers } = call;
    const onward = request({ port: portOf(call), method, path: url, headers: { ...headers } }, (reply) => {
      answer.writeHead(reply.statusCode ?? 502, reply.headers);
      reply.pipe(answer);
    });
    onward.on('error', () => answer.writeHead(502).end('The bundler is still starting: load the page again.'));
    call.pipe(onward);
  });
  front.on('upgrade', (call, socket, head) => {
    const onward = connect({ port: bundlerPort }, () => {
      const headers = Object.entries(call.headers).map(([name, value]) => `${name}: ${value}`);
      // Node has already read the handshake, so it is written out again; the two empty strings
      // make the blank line that ends the headers. Bytes that came after it are in head and must
      // follow before the piping starts.
      onward.write([`${call.method} ${call.url} HTTP/1.1`, ...headers, '', ''].join('\r\n'));
      onward.write(head);
      socket.pipe(onward).pipe(socket);
    });
    for (const end of [onward, socket]) end.on('error', () => [onward, socket].forEach((each) => each.destroy()));
  });
  // Rejects when the port can't be opened, for example because it is taken.
  await new Promise<void>((resolve, reject) => {
    front.once('error', reject);
    front.listen(port, '127.0.0.1', resolve);
  });
}
