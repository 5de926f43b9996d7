/*
 * Settles the local port for a server. The --port option wins, then SANDBOX_PORT, then the
 * command's usual port; a value that is no port, or one already taken, ends the script with a
 * hint.
 */
import { createServer } from 'node:net';
import { readOptions, stop } from './run.mjs';

const isFree = (port) =>
  new Promise((resolve) => {
    // Tries the port by listening on it, and answers yes only after closing again, so that the
    // caller can listen there itself.
    const server = createServer();
    server.once('error', () => resolve(false));
    server.listen(port, '127.0.0.1', () => server.close(() => resolve(true)));
  });

/** The port that a command is told to use, else its usual one. */
export async function choosePort(command, usual) {
  const help = `The one option is --port, such as: ${command} -- --port 8100`;
  const { port: wanted } = readOptions({ port: { type: 'string', default: process.env.SANDBOX_PORT ?? usual } }, help);
  const port = Number(wanted);
  // Text such as "80a" becomes NaN and "80.5" is no integer, so both end here.
  if (!Number.isInteger(port) || port < 1 || port > 65535) stop(`"${wanted}" is no port. ${help}`);
  if (!(await isFree(port))) stop(`Port ${port} is taken. Choose another: ${command} -- --port ${port + 2}`);
  return port;
}
