export interface Crypto {
  randomBytes(count: number): Uint8Array;
  /** Lower-case hexadecimal digest of a text's bytes. */
  sha256(text: string): Promise<string>;
}
