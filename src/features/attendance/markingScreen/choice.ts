import { formatPlain, setKeyTranslate } from '@/languages';
import type { LocationRefusal } from '@/platform/location';
import { dayjs } from '@/services/dates';
import { shiftIdOf, type SiteRole } from '@/store/types';
import { getSelectedRole, getSelectedShift, getSelectedSite } from '../marking/selection';
import type { ChosenForCapture, OfferedShift, OfferedSite, SelectionLists } from '../marking/types';
import { noPosition } from '@/ui/kit/feedback/noPosition';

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

/** Milliseconds between the end of a shift and the last word on the next start's wait. */
export const cooldown = 120_000;

export interface Readiness {
  isReady: boolean;
  /** Why the phone's place can't be had. Whatever else is in the way stands on the cards. */
  reason: string;
  /** What is left of the wait after the last end of a shift, as "01:29". */
  countdown: string;
}

/** Whether the face may be verified now. `elapsed` counts from the last end of a shift. */
export function readReadiness({ site, shift }: Choice, elapsed: number | undefined, refusal?: LocationRefusal): Readiness {
  const isWaiting = elapsed !== undefined && elapsed < cooldown - 1000;
  const isCounting = elapsed !== undefined && elapsed < cooldown;
  const isBarred = Boolean(refusal || site?.errorMessage || shift.errorMessage);
  return {
    isReady: Boolean(site?.siteId && shiftIdOf(shift)) && !isBarred && !isWaiting,
    reason: refusal ? setKeyTranslate(noPosition[refusal].title) : '',
    countdown: isCounting ? formatPlain(dayjs.utc(Math.max(0, cooldown - 1000 - elapsed)), 'mm:ss') : '',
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
