import { spawn } from 'node:child_process';
import { createServer, request, type IncomingMessage } from 'node:http';
import { connect, type AddressInfo } from 'node:net';
import { isServicePath } from '../sandbox/http/answer';
import { startSandbox } from '../sandbox';

const port = Number(process.env.SANDBOX_PORT ?? 8080);
const bundlerPort = port + 1;

/** One address for the app with live reload and for the services, so that the browser sees one origin. */
async function main() {
  const sandbox = await startSandbox({ port: 0 });
  const portOf = ({ url = '/' }: IncomingMessage) => {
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
      onward.write([`${call.method} ${call.url} HTTP/1.1`, ...headers, '', ''].join('\r\n'));
      onward.write(head);
      socket.pipe(onward).pipe(socket);
    });
    for (const end of [onward, socket]) end.on('error', () => [onward, socket].forEach((each) => each.destroy()));
  });
  front.on('error', (error) => {
    console.error(`Port ${port} can't be used: ${error.message}`);
    process.exit(1);
  });
  front.listen(port, () => {
    const { port: taken } = front.address() as AddressInfo;
    console.log(`The app with live reload: http://localhost:${taken} (all components: http://localhost:${taken}/kit)`);
  });

  const bundler = spawn('node_modules/.bin/expo', ['start', '--web', '--port', String(bundlerPort)], {
    stdio: ['ignore', 'inherit', 'inherit'],
    env: { ...process.env, BROWSER: 'none' },
  });
  bundler.on('exit', (code) => process.exit(code ?? 0));
  process.on('exit', () => bundler.kill());
  for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => process.exit());
}

void main();
