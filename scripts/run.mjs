import { spawn } from 'node:child_process';
import { fileURLToPath } from 'node:url';
import { parseArgs } from 'node:util';

export const root = fileURLToPath(new URL('..', import.meta.url));
process.chdir(root);

const quiet = { EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', EXPO_NO_DOTENV: '1', BROWSERSLIST_IGNORE_OLD_DATA: '1' };

/** Ends the script with one line that says why. */
export function stop(message) {
  console.error(message);
  process.exit(1);
}

/** The script's options. One that it doesn't know ends it, with the help text. */
export function readOptions(options, help) {
  let values;
  try {
    values = parseArgs({ options: { ...options, help: { type: 'boolean' } } }).values;
  } catch (error) {
    stop(`${error.message.split('. ')[0]}. ${help}`);
  }
  if (!values.help) return values;
  console.log(help);
  return process.exit(0);
}

const running = new Map();

// Whoever ends the script ends what it has started.
process.on('exit', () => running.forEach((signal, child) => child.kill(signal)));
for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, () => process.exit(1));

// Who ends npm ends its shell alone: the script would stay behind and hold its port.
const parent = process.ppid;
if (process.env.npm_lifecycle_event) setInterval(() => process.ppid === parent || process.exit(1), 500).unref();

/** Starts a command in the project. It ends with the script, by the signal that it obeys. */
export function begin(command, args, { env = {}, endedBy = 'SIGTERM' } = {}) {
  const child = spawn(command, args, {
    cwd: root,
    env: { ...process.env, ...quiet, ...env },
    stdio: ['ignore', 'pipe', 'pipe'],
  });
  running.set(child, endedBy);
  child.on('exit', () => running.delete(child));
  return child;
}

/** Runs a command in the project and gives its exit code and what it printed. */
export function run(command, args, { isShown = false, ...options } = {}) {
  return new Promise((resolve) => {
    const child = begin(command, args, options);
    let output = '';
    const take = (chunk) => {
      output += chunk;
      if (isShown) process.stdout.write(chunk);
    };
    child.stdout.on('data', take);
    child.stderr.on('data', take);
    child.on('error', (error) => resolve({ code: 1, output: `${output}${error.message}` }));
    child.on('close', (code) => resolve({ code: code ?? 1, output }));
  });
}

const pathOf = (tool) => `${root}node_modules/.bin/${tool}`;

/** Runs a tool that the project has installed. */
export const runTool = (name, args, options) => run(pathOf(name), args, options);
export const beginTool = (name, args, options) => begin(pathOf(name), args, options);
