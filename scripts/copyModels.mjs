import { cp, mkdir } from 'node:fs/promises';

const packages = new URL('../node_modules/', import.meta.url);
const target = new URL('../public/models/', import.meta.url);

const files = {
  '@vladmandic/human/models/': ['blazeface', 'facemesh', 'iris'].flatMap((name) => [`${name}.json`, `${name}.bin`]),
  // The browser takes the quickest that it can run.
  '@tensorflow/tfjs-backend-wasm/dist/': ['', '-simd', '-threaded-simd'].map((kind) => `tfjs-backend-wasm${kind}.wasm`),
};

/** Puts the face finder's models, and the code that runs them, where the browser app serves them. */
export async function prepareModels() {
  await mkdir(target, { recursive: true });
  await Promise.all(
    Object.entries(files).flatMap(([folder, names]) =>
      // The build compares times to see whether anything has changed.
      names.map((name) => cp(new URL(folder + name, packages), new URL(name, target), { preserveTimestamps: true })),
    ),
  );
}
