import { createDisk, startApp } from './phone';

const now = () => performance.now();

/** Times, in ms, for a phone full of captures: reading them all, and the sync's own work for each. */
export async function measureOfflineStore(count = 1000): Promise<{ listing: number; eachCapture: number }> {
  const accept = async () => ({ status: 200, body: { status: 'success' } });
  const app = startApp(await createDisk(), { employee: () => 'emp-1', post: accept });
  for (let each = 0; each < count; each += 1) {
    await app.mark({ reqUUID: String(each).padStart(32, '0'), session: String(1_700_000_000_000 + each) });
  }
  const start = now();
  await app.captures.pending();
  const listed = now();
  await app.sync();
  return { listing: listed - start, eachCapture: (now() - listed) / count };
}
