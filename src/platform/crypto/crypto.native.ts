/*
 * Random bytes and SHA-256 from expo-crypto, whose digest is hexadecimal text by default.
 */
import { CryptoDigestAlgorithm, digestStringAsync, getRandomBytes } from 'expo-crypto';
import type { Crypto } from './types';

export const crypto: Crypto = {
  randomBytes: getRandomBytes,
  sha256: (text) => digestStringAsync(CryptoDigestAlgorithm.SHA256, text),
};
