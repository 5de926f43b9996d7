export interface ClockSetting {
  /** Whether the device keeps its own time; true where it can't be asked. */
  isAutomatic(): Promise<boolean>;
}
