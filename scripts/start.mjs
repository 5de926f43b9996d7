/*
 * Chooses the port first, so that a taken one ends the start before anything is installed or
 * built.
 */
import { buildBrowserApp } from './browserApp.mjs';
import { ensurePackages } from './packages.mjs';
import { choosePort } from './ports.mjs';

process.env.SANDBOX_PORT = await choosePort('npm start', '8080');

await ensurePackages();
await buildBrowserApp();

/**
 * Imported this late because tsx is itself a package that ensurePackages may just have installed.
 */
const { tsImport } = await import('tsx/esm/api');
await tsImport('../sandbox/main.ts', import.meta.url);
