import { mkdirSync, rmSync } from 'node:fs';
import { connect, createServer } from 'node:net';

const folder = '.cache';
/** From the project's folder, as a socket's path has to be short. */
const place = `${folder}/turn`;

/** Whether the place was free; it is again when this process ends, however that happens. Some disks know no such places. */
const take = (server) =>
  new Promise((resolve) => {
    server.once('error', ({ code }) => resolve(code !== 'EADDRINUSE'));
    server.listen(place, () => resolve(true));
  });

/** Waits for whoever holds the place. One that was killed has left it behind. */
const waitForHolder = () =>
  new Promise((resolve) => {
    const line = connect(place, () => console.log('Waiting for another command that sets up this folder…'));
    line.on('error', () => rmSync(place, { force: true }));
    line.on('close', resolve);
  });

/** Commands started side by side set up one after the other: the next finds the work done. */
export async function inTurn(work) {
  mkdirSync(folder, { recursive: true });
  const waiting = new Set();
  const server = createServer((line) => waiting.add(line.on('error', () => undefined)));
  while (!(await take(server))) await waitForHolder();
  try {
    return await work();
  } finally {
    server.close();
    for (const line of waiting) line.destroy();
  }
}
