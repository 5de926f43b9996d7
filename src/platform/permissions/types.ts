/** `storage` is for saving, `media` for reading what others have saved. */
export type Permission = 'location' | 'storage' | 'media' | 'notifications' | 'camera' | 'microphone';

/** Shown before the system's own question. */
export interface Rationale {
  title: string;
  message: string;
  buttonNeutral: string;
  buttonNegative: string;
  buttonPositive: string;
}

export interface Permissions {
  check(permission: Permission): Promise<boolean>;
  /** Asks, and tells whether it is granted. */
  request(permission: Permission, rationale?: Rationale): Promise<boolean>;
  /** For who has refused and wants it after all: the system's settings open where it no longer asks. */
  requestAgain(permission: 'location', rationale?: Rationale): Promise<void>;
  requestAll(permissions: readonly Permission[]): Promise<boolean>;
}
