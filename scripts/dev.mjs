import { prepareModels } from './copyModels.mjs';
import { ensurePackages } from './packages.mjs';
import { endWithNpm, quiet, root } from './run.mjs';

await ensurePackages();
await prepareModels();

endWithNpm();
process.chdir(root);
Object.assign(process.env, quiet);
const { tsImport } = await import('tsx/esm/api');
await tsImport('./devServer.ts', import.meta.url);
