import { spawn } from 'node:child_process';
import { createServer } from 'node:net';
import { parseArgs } from 'node:util';
import { ensurePackages } from './packages.mjs';
import { root, stop } from './run.mjs';

function readPort() {
  try {
    const { values } = parseArgs({ options: { port: { type: 'string', default: process.env.SANDBOX_PORT ?? '8080' } } });
    const port = Number(values.port);
    if (!Number.isInteger(port) || port < 1 || port > 65535) throw new Error(`"${values.port}" is no port`);
    return port;
  } catch (error) {
    return stop(`${error.message.split('. ')[0]}. The one option is --port, such as: npm start -- --port 8090`);
  }
}

const isFree = (port) =>
  new Promise((resolve) => {
    const server = createServer();
    server.once('error', () => resolve(false));
    server.listen(port, '127.0.0.1', () => server.close(() => resolve(true)));
  });

const port = readPort();
if (!(await isFree(port))) stop(`Port ${port} is taken. Choose another: npm start -- --port ${port + 1}`);
await ensurePackages();
const { buildBrowserApp } = await import('./browserApp.mjs');
await buildBrowserApp();

const sandbox = spawn(`${root}node_modules/.bin/tsx`, ['sandbox/main.ts', '--port', String(port)], {
  cwd: root,
  stdio: 'inherit',
});
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => sandbox.kill(signal));
sandbox.on('close', (code) => process.exit(code ?? 0));
