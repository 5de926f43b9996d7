import { requireOptionalNativeModule } from 'expo';

interface SystemSettings {
  isTimeAutomatic(): boolean;
  hasDeveloperOptions(): boolean;
}

/** A module of modules/phone; null in a host app built without it. */
export const systemSettings = requireOptionalNativeModule<SystemSettings>('SystemSettings');
