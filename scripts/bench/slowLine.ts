import { connect, createServer, type AddressInfo } from 'node:net';
import { pipeline } from 'node:stream/promises';
import { setTimeout as wait } from 'node:timers/promises';

const roundTrip = 150;
const bytesPerMs = 200; // 1.6 Mbit/s
const packet = 4000;

/**
 * Opens a way to a local port as slow as a mobile network. All connections share it, the service worker's too: the
 * browser's own brake leaves those alone.
 */
export async function openSlowLine(port: number) {
  let freeAt = 0;
  let received = 0;

  async function* down(bytes: AsyncIterable<Buffer>) {
    for await (const chunk of bytes)
      for (let start = 0; start < chunk.length; start += packet) {
        const part = chunk.subarray(start, start + packet);
        freeAt = Math.max(freeAt, performance.now()) + part.length / bytesPerMs;
        await wait(freeAt - performance.now());
        received += part.length;
        yield part;
      }
  }

  async function* up(bytes: AsyncIterable<Buffer>) {
    await wait(roundTrip); // the connection opens
    for await (const chunk of bytes) {
      await wait(roundTrip);
      yield chunk;
    }
  }

  const server = createServer((client) => {
    const target = connect(port, '127.0.0.1');
    // Either side may give a connection up at any time.
    pipeline(client, up, target).catch(() => undefined);
    pipeline(target, down, client).catch(() => undefined);
  });
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
  return {
    url: `http://localhost:${(server.address() as AddressInfo).port}`,
    /** In KB, since the last question. */
    takeReceived() {
      const taken = received / 1000;
      received = 0;
      return taken;
    },
    close: () => void server.close(),
  };
}
