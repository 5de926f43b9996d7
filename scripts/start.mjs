import { createServer } from 'node:net';
import { buildBrowserApp } from './browserApp.mjs';
import { ensurePackages } from './packages.mjs';
import { endWithNpm, readOptions, root, stop } from './run.mjs';

const help = 'The one option is --port, such as: npm start -- --port 8090';

const isFree = (port) =>
  new Promise((resolve) => {
    const server = createServer();
    server.once('error', () => resolve(false));
    server.listen(port, '127.0.0.1', () => server.close(() => resolve(true)));
  });

const { port: wanted } = readOptions({ port: { type: 'string', default: process.env.SANDBOX_PORT ?? '8080' } }, help);
const port = Number(wanted);
if (!Number.isInteger(port) || port < 1 || port > 65535) stop(`"${wanted}" is no port. ${help}`);
if (!(await isFree(port))) stop(`Port ${port} is taken. Choose another: npm start -- --port ${port + 1}`);

await ensurePackages();
await buildBrowserApp();

endWithNpm();
process.chdir(root);
const { tsImport } = await import('tsx/esm/api');
await tsImport('../sandbox/main.ts', import.meta.url);
