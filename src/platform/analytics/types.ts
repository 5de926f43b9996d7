export type EventProperties = Record<string, unknown>;

export interface Analytics {
  recordEvent(name: string, properties: EventProperties): void;
  userLogin(profile: EventProperties): void;
  /** The events that follow are about nobody. */
  userLogout(): void;
}
