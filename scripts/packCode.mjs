import { readdir, readFile, writeFile } from 'node:fs/promises';
import path from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress } from 'node:zlib';

const pack = promisify(brotliCompress);
const read = (file) => readFile(file).catch(() => undefined);

/**
 * Packs code as tightly as it goes, which takes longer than a host has. The packed files lie beside the plain ones, for
 * hosts that serve them. What hasn't changed since the last build is taken from there.
 */
export async function packCode(folder, lastFolder) {
  const names = await readdir(folder, { recursive: true });
  await Promise.all(
    names
      .filter((name) => /^(_expo|assets|models)\b.*\.(js|wasm)$/.test(name))
      .map(async (name) => {
        const plain = await readFile(path.join(folder, name));
        const last = path.join(lastFolder, name);
        const isSame = (await read(last))?.equals(plain);
        await writeFile(path.join(folder, `${name}.br`), (isSame && (await read(`${last}.br`))) || (await pack(plain)));
      }),
  );
}
