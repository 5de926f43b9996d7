import { createServer } from 'node:net';
import { readOptions, stop } from './run.mjs';

const isFree = (port) =>
  new Promise((resolve) => {
    const server = createServer();
    server.once('error', () => resolve(false));
    server.listen(port, '127.0.0.1', () => server.close(() => resolve(true)));
  });

export async function findFreePort(from) {
  let port = from;
  while (!(await isFree(port))) port += 1;
  return port;
}

/** The port that was asked for, else the first free one from 8080 on. */
export async function choosePort(command) {
  const help = `The one option is --port, such as: ${command} -- --port 8090`;
  const { port: wanted = process.env.SANDBOX_PORT } = readOptions({ port: { type: 'string' } }, help);
  if (!wanted) return findFreePort(8080);
  const port = Number(wanted);
  if (!Number.isInteger(port) || port < 1 || port > 65535) stop(`"${wanted}" is no port. ${help}`);
  if (!(await isFree(port))) stop(`Port ${port} is taken: choose another, or leave --port out.`);
  return port;
}
