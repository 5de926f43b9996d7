/*
 * Joins the name parts that aren't empty with single spaces, so a missing middle name leaves no
 * double space.
 */
import type { UserData } from '@/store/types';

export const fullNameOf = ({ firstName, middleName, lastName }: Partial<UserData>): string =>
  [firstName, middleName, lastName].filter(Boolean).join(' ');
