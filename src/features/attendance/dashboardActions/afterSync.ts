import type { AppThunk } from '@/store';

const interval = 1_000;

/** Waits while stored captures are being sent. */
export const afterSync = (): AppThunk<Promise<void>> => async (_, getState) => {
  while (getState().dashboard.isBackSynching) await new Promise((resolve) => setTimeout(resolve, interval));
};
