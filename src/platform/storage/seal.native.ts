import { AESEncryptionKey, AESSealedData, aesDecryptAsync, aesEncryptAsync } from 'expo-crypto';
import * as SecureStore from 'expo-secure-store';
import { toBytes } from '../base64';

const keyName = 'storage_key';

let known: AESEncryptionKey | undefined;

/**
 * Tries several times, as a busy phone's key store fails now and then. Without the key the person would have to sign in
 * anew.
 */
async function readEncoded(tries = 3): Promise<string | null> {
  try {
    return await SecureStore.getItemAsync(keyName);
  } catch (error) {
    if (tries === 1) throw error;
    await new Promise((resolve) => setTimeout(resolve, 200));
    return readEncoded(tries - 1);
  }
}

async function readKey(): Promise<AESEncryptionKey | undefined> {
  const encoded = known ? null : await readEncoded();
  if (encoded) known = await AESEncryptionKey.import(encoded, 'base64');
  return known;
}

async function makeKey(): Promise<AESEncryptionKey> {
  const key = await AESEncryptionKey.generate();
  await SecureStore.setItemAsync(keyName, await key.encoded('base64'));
  return (known = key);
}

export async function seal(text: string): Promise<string> {
  // A key that can't be read has lost its values already; a new one lets the person sign in again.
  const key = (await readKey().catch(() => undefined)) ?? (await makeKey());
  const sealed = await aesEncryptAsync(new TextEncoder().encode(text), key);
  return sealed.combined('base64');
}

/** Null when it can't be opened: the key went with a reinstallation, or the text was changed. */
export async function unseal(sealed: string): Promise<string | null> {
  try {
    const key = await readKey();
    if (!key) return null;
    return new TextDecoder().decode(await aesDecryptAsync(AESSealedData.fromCombined(toBytes(sealed)), key));
  } catch {
    return null;
  }
}
