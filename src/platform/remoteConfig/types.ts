export interface RemoteConfig {
  /** Always asked from the service. Throws when it can't be reached or lacks the key. */
  fetchNumber(key: string): Promise<number>;
}
