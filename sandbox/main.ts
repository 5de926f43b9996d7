/*
 * Starts the sandbox server and prints where the app and its test switches are. An option comes
 * from the command line, else from the environment, else from a fixed default. Wrong options and a
 * failed start both end the process with exit code 1.
 */
import { parseArgs } from 'node:util';
import { startSandbox, type SandboxOptions } from './index';

const usage = 'Options: --port 8080, --host 127.0.0.1, --app dist (or SANDBOX_PORT, SANDBOX_HOST, SANDBOX_APP)';

function stop(message: string): never {
  console.error(message);
  process.exit(1);
}

function readOptions(): SandboxOptions {
  const { values } = parseArgs({
    options: {
      port: { type: 'string', default: process.env.SANDBOX_PORT ?? '8080' },
      host: { type: 'string', default: process.env.SANDBOX_HOST ?? '127.0.0.1' },
      app: { type: 'string', default: process.env.SANDBOX_APP ?? 'dist' },
    },
  });
  const port = Number(values.port);
  // The pattern refuses what Number would accept, such as an empty text as 0 or "1e3" as 1000.
  // Port 0 passes.
  if (!/^\d+$/.test(values.port) || port > 65535) throw new Error(`"${values.port}" is no port`);
  return { port, host: values.host, appFolder: values.app };
}

async function main() {
  let options: SandboxOptions;
  try {
    options = readOptions();
  } catch (error) {
    // Keeps the first sentence of the parser's message, so that the usage text follows directly.
    stop(`${(error as Error).message.split('. ')[0]}. ${usage}`);
  }
  try {
    const { url } = await startSandbox(options);
    console.log(`The app is at ${url}
Sign in as Asha Rao, a guard, or as Ravi Menon, her supervisor. The switches for tests are at ${url}/sandbox`);
  } catch (error) {
    const { code, message } = error as NodeJS.ErrnoException;
    stop(code === 'EADDRINUSE' ? `Port ${options.port} is taken: choose another with --port` : message);
  }
}

void main();
