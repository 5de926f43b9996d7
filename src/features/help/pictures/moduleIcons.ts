/*
 * Pairs each help module with a drawing and a size, and falls back to the person's picture for
 * unknown module names.
 */
import type { MODULES } from '../modules';
import type { DrawingName } from './shapes';

/**
 * The Record type makes a module without a picture a compile error.
 */
export const moduleIcons: Record<keyof typeof MODULES, { name: DrawingName; size: number }> = {
  Login: { name: 'OnboardingIcon', size: 32 },
  Profile: { name: 'Profile', size: 40 },
  Attendance: { name: 'AttendanceIcon', size: 32 },
  Leaves: { name: 'LeavesIcon', size: 32 },
  Troubleshoot: { name: 'TroubleshootIcon', size: 40 },
};

/** The picture of a module's own page. */
export const moduleIconName = (module: string): DrawingName =>
  module in moduleIcons ? moduleIcons[module as keyof typeof MODULES].name : 'Profile';
