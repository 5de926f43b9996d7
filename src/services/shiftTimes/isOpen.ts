import type { UtcText } from '@/store/types';
import { toMilliseconds } from '../offline/captureTime';

const longestShift = 18 * 3_600_000;

/** Whether a shift that began then and has no end still runs. */
export const isOpen = (loginTime: UtcText, now = Date.now()): boolean => now - Number(toMilliseconds(loginTime)) < longestShift;
