/*
 * Reads from the rights in the state at which level a user decides on leaves and on holidays.
 */
import type { RootState } from '@/store';
import { hasRight } from '@/store/selectors';

/** "L2" decides after "L1"; "" may not decide. */
export type AccessLevel = 'L2' | 'L1' | '';

/**
 * For leaves it tests "LEAVE_APPROVAL:L2MOBILE" before "LEAVE_APPROVAL:L1MOBILE", so someone with
 * both rights gets "L2".
 */
const accessLevelFor =
  (requests: 'LEAVE_APPROVAL' | 'HOLIDAY_APPROVAL') =>
  (state: RootState): AccessLevel =>
    (['L2', 'L1'] as const).find((level) => hasRight(state, `${requests}:${level}MOBILE`)) ?? '';

export const checkLeaveAccessLevelPermission = accessLevelFor('LEAVE_APPROVAL');
export const checkHolidayAccessLevelPermission = accessLevelFor('HOLIDAY_APPROVAL');
