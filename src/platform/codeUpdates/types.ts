export interface CodeUpdates {
  /**
   * Looks for signed newer code now and at each return to the foreground; it takes effect at the next start.
   * Does nothing without an update service.
   */
  synchronise(): void;
}

export interface StoreUpdate {
  /** Offers the store's newer version, where the store can be asked. */
  checkUpdate(): void;
}
