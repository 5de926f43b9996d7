import { formatPlain } from '@/languages';
import { dayjs } from '@/services/dates';
import { shiftIdOf, type SiteRole } from '@/store/types';
import { getSelectedRole, getSelectedShift, getSelectedSite } from '../marking/selection';
import type { ChosenForCapture, OfferedShift, OfferedSite, SelectionLists } from '../marking/types';
import { cooldown } from './useCooldown';

/** What is chosen, or records that say why nothing is. */
export interface Choice {
  site?: Partial<OfferedSite>;
  shift: Partial<OfferedShift>;
  role?: SiteRole;
}

interface Circumstances {
  mayMarkOneself: boolean;
  isAutoTimeEnabled: boolean;
}

export function readChoice(lists: SelectionLists, { mayMarkOneself, isAutoTimeEnabled }: Circumstances): Choice {
  const site = getSelectedSite(lists.siteArray, mayMarkOneself);
  return {
    site,
    shift: getSelectedShift(lists.shiftArray, site, isAutoTimeEnabled),
    role: getSelectedRole(lists.roleArray),
  };
}

export interface Readiness {
  isReady: boolean;
  /** Why not, in words for the person; empty while only the wait after the last shift is in the way. */
  reason: string;
  /** What is left of that wait, as "01:29". */
  countdown: string;
}

/** Whether the face may be verified now. `elapsed` counts from the last end of a shift. */
export function readReadiness({ site, shift }: Choice, elapsed: number | undefined): Readiness {
  const reason = site?.errorMessage || shift.errorMessage || '';
  const isWaiting = elapsed !== undefined && elapsed < cooldown - 1000;
  const isCounting = elapsed !== undefined && elapsed >= 0 && elapsed < cooldown;
  return {
    isReady: Boolean(site?.siteId && shiftIdOf(shift)) && !reason && !isWaiting,
    reason,
    countdown: isCounting ? formatPlain(dayjs.utc(cooldown - 1000 - elapsed), 'mm:ss') : '',
  };
}

export const toCaptureChoice = ({ site, shift, role }: Choice): ChosenForCapture => ({
  siteName: site?.siteName ?? '',
  siteAddress: site?.address ?? '',
  shiftName: shift.shiftName ?? '',
  roleName: role?.roleName ?? '',
  roleId: role?._id ?? '',
  selectedSiteId: site?.siteId ?? '',
  selectedShiftId: shiftIdOf(shift) ?? '',
});
