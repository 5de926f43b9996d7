import type { AccessLevel } from '@/features/leaves';
import type { SeparationCounts } from '@/store/types';
import { taskCardData } from '../formatters/taskCards';

interface Waiting {
  /** How many wait. */
  faces: number;
  approvals: number;
  leaves: number;
  holidays: number;
  separations: SeparationCounts;
  leaveLevel: AccessLevel;
  holidayLevel: AccessLevel;
}

/**
 * What waits for the supervisor. The cards for leaves and holidays show even without requests, to those who decide on
 * them.
 */
export function tasksFor({ faces, approvals, leaves, holidays, separations, leaveLevel, holidayLevel }: Waiting) {
  const cards = taskCardData();
  const { PENDING = 0, APPROVED = 0, TERMINATED = 0 } = separations;
  return [
    { ...cards.FACE_REGISTRATION, count: faces, isShown: faces > 0 },
    { ...cards.REGULARISATION_PENDING, count: approvals, isShown: approvals > 0 },
    { ...cards.LEAVE_APPROVAL, count: leaves, isShown: leaveLevel !== '' },
    { ...cards.OPTIONAL_HOLIDAY, count: holidays, isShown: holidayLevel !== '' },
    { ...cards.SEPARATION_REQUEST, count: PENDING, isShown: PENDING + APPROVED + TERMINATED > 0 },
  ].filter(({ isShown }) => isShown);
}

export type Task = ReturnType<typeof tasksFor>[number];
