import { ensurePackages } from './packages.mjs';
import { endWithNpm, quiet, root } from './run.mjs';

await ensurePackages();
const { prepareModels } = await import('./copyModels.mjs');
await prepareModels();

endWithNpm();
process.chdir(root);
Object.assign(process.env, quiet);
const { tsImport } = await import('tsx/esm/api');
await tsImport('./devServer.ts', import.meta.url);
