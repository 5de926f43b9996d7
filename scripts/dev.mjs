import { prepareModels } from './copyModels.mjs';
import { ensurePackages } from './packages.mjs';
import { choosePort, findFreePort } from './ports.mjs';
import { beginTool } from './run.mjs';

const port = await choosePort('npm run dev');

await ensurePackages();
await prepareModels();

const bundlerPort = await findFreePort(port + 1);
const bundler = beginTool('expo', ['start', '--web', '--port', String(bundlerPort)], { stdio: 'inherit', env: { BROWSER: 'none' } });
bundler.on('exit', (code) => process.exit(code ?? 1));

const { tsImport } = await import('tsx/esm/api');
const { startDevServer } = await tsImport('./devServer.ts', import.meta.url);
await startDevServer(port, bundlerPort);
console.log(`The app with live reload: http://localhost:${port} (all components: http://localhost:${port}/kit)`);
