// Plays days on the phone's release code and holds them to the promise: each picture reaches the service once, as what it
// was meant, at its time, for its person, or its owner can read why not.
import { fork } from 'node:child_process';
import { parseArgs } from 'node:util';
import { randomDay, read, tell } from './day';
import { days } from './days';
import { play, readApp } from './play';
import { shrink } from './shrink';

interface Task {
  name: string;
  day: string;
  /** A day that is told breaks off where the app has changed; on a random one much isn't offered. */
  isTold: boolean;
}

/** What a worker says of a day: nothing, when all is well. */
async function examine(code: ReturnType<typeof readApp>, { name, day, isTold }: Task): Promise<string[]> {
  const steps = read(day);
  const { breaches, done } = await play(code, steps);
  const missing = steps.find((step) => !done.includes(step));
  if (isTold && missing) return [`${name}: "${missing.what}" isn't offered any more`];
  const kinds = new Map(breaches.map(({ kind, detail }) => [kind, detail]));
  const found: string[] = [];
  for (const [kind, detail] of kinds) {
    const shortest = await shrink(done, async (shorter) => (await play(code, shorter)).breaches.some((each) => each.kind === kind));
    found.push(`${name}: ${kind} (${detail})\n  ${tell(shortest)}`);
  }
  return found;
}

function work(bundle: string) {
  const code = readApp(bundle);
  process.on('unhandledRejection', () => undefined); // a phone lives through them
  process.on('message', async (task: Task) => {
    const found = await examine(code, task).catch((error: Error) => [`${task.name}: the simulation itself failed\n${error.stack}`]);
    process.send!(found);
  });
}

/** Days after which a worker makes room: the memory of ended apps is given back late. */
const longestTurn = 25;

const startWorker = (bundle: string) => fork(__filename, [bundle], { env: { ...process.env, SIMULATES: '1' } });

function* tasks(end: number, from: number): Generator<Task> {
  for (const [name, day] of Object.entries(days)) yield { name, day, isTold: true };
  for (let seed = from; Date.now() < end; seed += 1) yield { name: `seed ${seed}`, day: tell(randomDay(seed)), isTold: false };
}

async function main() {
  const { values, positionals } = parseArgs({
    allowPositionals: true,
    options: { seconds: { type: 'string', default: '15' }, workers: { type: 'string', default: '4' }, from: { type: 'string' }, day: { type: 'string' } },
  });
  const [bundle = ''] = positionals;
  if (values.day) {
    const day = /^\d+$/.test(values.day) ? randomDay(Number(values.day)) : read(days[values.day] ?? values.day);
    const { breaches } = await play(readApp(bundle), day, console.log);
    console.log(breaches);
    return breaches.length;
  }
  const from = Number(values.from ?? Date.now() % 1e8);
  const coming = tasks(Date.now() + Number(values.seconds) * 1000, from);
  let [tried, broken] = [0, 0];
  async function employ() {
    let worker = startWorker(bundle);
    let played = 0;
    for (const task of coming) {
      const found = await new Promise<string[]>((resolve) => {
        worker.removeAllListeners();
        worker.once('message', resolve).once('exit', () => resolve([`${task.name}: the worker ended`])).send(task);
      });
      tried += 1;
      broken += found.length;
      for (const line of found) console.log(line);
      if ((played += 1) % longestTurn) continue;
      worker.kill();
      worker = startWorker(bundle);
    }
    worker.kill();
  }
  await Promise.all(Array.from({ length: Number(values.workers) }, employ));
  console.log(`${tried} days, ${broken} breaches`);
  return broken;
}

process.env.TZ = 'Asia/Kolkata';
if (process.env.SIMULATES) work(process.argv[2]!);
else void main().then((broken) => process.exit(broken ? 1 : 0));
