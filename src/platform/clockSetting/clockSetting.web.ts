/*
 * Always answers true, as browsers don't reveal this setting.
 */
import type { ClockSetting } from './types';

export const clockSetting: ClockSetting = { isAutomatic: async () => true };
