/*
 * Makes sure of the packages first, then builds the browser app.
 */
import { buildBrowserApp } from './browserApp.mjs';
import { ensurePackages } from './packages.mjs';

await ensurePackages();
await buildBrowserApp();
console.log('The browser app is in dist/.');
