/*
 * After start, the holder claims new touches before its children for 400 ms.
 */
import { moment } from './moment';
import type { TapGuard } from './types';

let end = 0;

export const tapGuard: TapGuard = {
  start() {
    end = performance.now() + moment;
  },
  holder: { onStartShouldSetResponderCapture: () => performance.now() < end },
};
