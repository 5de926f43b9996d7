/*
 * Random bytes and SHA-256 from the browser's Web Crypto, whose raw digest bytes become
 * hexadecimal text here.
 */
import { toHex } from './hex';
import type { Crypto } from './types';

export const crypto: Crypto = {
  randomBytes: (count) => globalThis.crypto.getRandomValues(new Uint8Array(count)),
  sha256: async (text) =>
    toHex(new Uint8Array(await globalThis.crypto.subtle.digest('SHA-256', new TextEncoder().encode(text)))),
};
