/*
 * Runs the app for development on two neighbouring ports: a front server that people open, and the
 * Expo bundler behind it. The packages and models come first, then the front server, then the
 * bundler, whose exit ends this process with the same code.
 */
import { prepareModels } from './copyModels.mjs';
import { ensurePackages } from './packages.mjs';
import { choosePort } from './ports.mjs';
import { beginTool } from './run.mjs';
import { inTurn } from './turns.mjs';

const port = await choosePort('npm run dev', '8090');
/**
 * With 8090 in front the bundler gets 8091, and its output is rewritten from :8091 to :8090.
 */
const bundlerPort = port + 1;

await ensurePackages();
await inTurn(prepareModels);

const { tsImport } = await import('tsx/esm/api');
const { startDevServer } = await tsImport('./devServer.ts', import.meta.url);
await startDevServer(port, bundlerPort);
console.log(`The app with live reload: http://localhost:${port} (all components: http://localhost:${port}/kit)`);

const bundler = beginTool('expo', ['start', '--web', '--port', String(bundlerPort)], { env: { BROWSER: 'none' } });
for (const name of ['stdout', 'stderr'])
  // The bundler tells its own address, where there are no services.
  bundler[name].on('data', (text) => process[name].write(String(text).replaceAll(`:${bundlerPort}`, `:${port}`)));
bundler.on('exit', (code) => process.exit(code ?? 1));
