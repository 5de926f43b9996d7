import { spawn } from 'node:child_process';
import { parseArgs } from 'node:util';

export const root = new URL('..', import.meta.url).pathname;

export const quiet = { EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', EXPO_NO_DOTENV: '1', BROWSERSLIST_IGNORE_OLD_DATA: '1' };

/** Ends the script with one line that says why. */
export function stop(message) {
  console.error(message);
  process.exit(1);
}

/** The script's options. One that it doesn't know ends it, with the help text. */
export function readOptions(options, help) {
  try {
    return parseArgs({ options }).values;
  } catch (error) {
    return stop(`${error.message.split('. ')[0]}. ${help}`);
  }
}

/** Who ends npm ends its shell alone: the script would stay behind and hold its port. */
export function endWithNpm() {
  const parent = process.ppid;
  if (process.env.npm_lifecycle_event) setInterval(() => process.ppid === parent || process.exit(), 500).unref();
}

/** Runs a command in the project and gives its exit code and what it printed. */
export function run(command, args, { env = {}, isShown = false } = {}) {
  return new Promise((resolve) => {
    const child = spawn(command, args, {
      cwd: root,
      env: { ...process.env, ...quiet, ...env },
      stdio: ['ignore', 'pipe', 'pipe'],
    });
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

/** Runs a tool that the project has installed. */
export const runTool = (name, args, options) => run(`${root}node_modules/.bin/${name}`, args, options);
