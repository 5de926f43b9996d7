import { ensurePackages } from './packages.mjs';
import { runTool } from './run.mjs';

await ensurePackages();
const { prepareModels } = await import('./copyModels.mjs');
await prepareModels();
const { code } = await runTool('tsx', ['scripts/devServer.ts', ...process.argv.slice(2)], { isShown: true });
process.exit(code);
