import type { UseDayKeys } from './dayKeys.types';

/** A phone moves the focus by itself. */
export const useDayKeys: UseDayKeys = () => ({ grid: {}, cellOf: () => ({}), tabIndexOf: () => undefined });
