interface DeviceFacts {
  brand: string;
  /** The model code. */
  deviceId: string;
  modelName: string;
  systemName: string;
  systemVersion: string;
  isAndroid: boolean;
}

interface IntegrityReport {
  isRooted: boolean;
  hasDeveloperOptions: boolean;
}

export interface Device extends DeviceFacts {
  /** The name that the person gave the device. */
  getDeviceName(): Promise<string>;
  getIntegrity(): Promise<IntegrityReport>;
}
