import { ensurePackages } from './packages.mjs';

await ensurePackages();
const { buildBrowserApp } = await import('./browserApp.mjs');
await buildBrowserApp();
console.log('The browser app is in dist/.');
