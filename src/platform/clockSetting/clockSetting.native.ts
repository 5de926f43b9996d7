/*
 * Asks the phone, and answers true where systemSettings is absent.
 */
import { systemSettings } from '../systemSettings';
import type { ClockSetting } from './types';

export const clockSetting: ClockSetting = {
  isAutomatic: async () => systemSettings?.isTimeAutomatic() ?? true,
};
