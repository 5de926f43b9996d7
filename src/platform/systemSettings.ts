import { requireOptionalNativeModule } from 'expo';

interface SystemSettings {
  isTimeAutomatic(): boolean;
  hasDeveloperOptions(): boolean;
}

/** The module of modules/system-settings; null in a host app built without it. */
export const systemSettings = requireOptionalNativeModule<SystemSettings>('SystemSettings');
