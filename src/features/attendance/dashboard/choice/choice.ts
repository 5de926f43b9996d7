import { readSiteShift } from '@/services/offline';
import { isValidTimeForShift } from '@/services/shiftTimes';
import { shiftIdOf, type Duration, type Shift, type SiteLogs, type SiteRole } from '@/store/types';
import { roleOfLog } from '../../marking/pages';
import type { OpenShift } from '../../marking/types';
import { daysOffOf, shiftsOf, usualShiftKey, type DashboardSite } from './sites';

/**
 * What the person has picked. Everything else is derived from it whenever needed, so that a late load can't replace the
 * choice.
 */
export interface Picks {
  /** The site as it was when picked, since one found by a search isn't in the list. */
  site?: DashboardSite;
  shiftKey?: string;
  role?: SiteRole;
  /**
   * After a switch between oneself and others the first shift is chosen, even where the person would have to choose.
   */
  takesFirstShift?: boolean;
}

/** Forgets whether the picked site is in reach: newly loaded sites say so anew. */
export const forgetReach = (picks: Picks): Picks =>
  picks.site ? { ...picks, site: { ...picks.site, isValidSite: undefined } } : picks;

export interface Choice {
  site?: DashboardSite;
  /** A shift's id, the site's own for a site without shifts, a day status, or "" while one has to be chosen. */
  shiftKey: string;
  shift?: Partial<Shift>;
}

interface Circumstances {
  /** Of today. */
  sites: readonly DashboardSite[];
  /** The last list, which a running shift may still need after midnight. */
  held: readonly DashboardSite[];
  picks: Picks;
  isSelf: boolean;
  /** One's own shift. */
  running?: OpenShift;
}

const findShift = (site: DashboardSite | undefined, key: string) => site?.shifts.find((shift) => shiftIdOf(shift) === key);

/** A running shift keeps its site and shift, whatever is near or picked for others. */
function choiceOf({ siteId, shiftId, page }: OpenShift, sites: readonly DashboardSite[]): Choice {
  const { siteName, shiftName } = readSiteShift(page.site_shift ?? '');
  const unlisted: DashboardSite = { siteId, siteName, shifts: [], ownShifts: [], daysOff: [] };
  const site = sites.find((each) => each.siteId === siteId) ?? unlisted;
  const isWithoutShift = !shiftId || shiftId === siteId;
  const shift = isWithoutShift ? undefined : (findShift(site, shiftId) ?? { _id: shiftId, shiftName });
  return { site, shiftKey: shiftId || siteId, shift };
}

export function getCurrentShiftAndSite({ sites, held, picks, isSelf, running }: Circumstances): Choice {
  if (isSelf && running) return choiceOf(running, picks.site ? [...held, picks.site] : held);
  const site = sites.find(({ siteId }) => siteId === picks.site?.siteId) ?? picks.site ?? sites[0];
  if (!site) return { shiftKey: '' };
  const offered = [...daysOffOf(site, isSelf), ...shiftsOf(site, isSelf).map(shiftIdOf)];
  const isOffered = picks.shiftKey !== undefined && offered.includes(picks.shiftKey);
  const shiftKey = isOffered ? picks.shiftKey! : usualShiftKey(site, isSelf, picks.takesFirstShift);
  return { site, shiftKey, shift: findShift(site, shiftKey) };
}

type NamedRole = Pick<SiteRole, 'roleId' | 'roleName'> & Partial<SiteRole>;

/** The role with which the running shift was logged. */
function loggedRole(logs: readonly SiteLogs[], { loginTime, siteId }: OpenShift): NamedRole | undefined {
  const log = logs.flatMap((site) => site.logs ?? []).find((each) => each.loginTime === loginTime && each.siteId === siteId);
  if (!log) return undefined;
  const { roleId, roleName } = roleOfLog(log);
  return roleId && roleName ? { roleId, roleName } : undefined;
}

export const rolesOf = (site: DashboardSite | undefined): SiteRole[] =>
  (site?.suggestedRoles ?? []).filter(({ isActive }) => isActive);

/** The picked role where the site has it, else that of the running shift or the site's usual one. */
export function getSelectedRole(
  { site }: Choice,
  { role: picked }: Picks,
  logs: readonly SiteLogs[],
  running?: OpenShift,
): NamedRole | undefined {
  const roles = rolesOf(site);
  return (
    roles.find(({ _id }) => _id === picked?._id) ??
    (running && loggedRole(logs, running)) ??
    roles.find(({ isSelected }) => isSelected)
  );
}

interface Check {
  isSelf: boolean;
  /** Today's, at whatever site. */
  overtime?: Duration;
  /** The site at which the phone was found since the sites were loaded. */
  reachedSiteId?: string;
}

/** Whether the choice can be marked here and now. */
export function validateLocationAndTime({ site, shift }: Choice, { isSelf, overtime, reachedSiteId }: Check) {
  const { isValid, isEnded } = isValidTimeForShift(shift?.startTime && shift, overtime, isSelf, site);
  const isValidLocation = Boolean(site?.isValidSite) || (site !== undefined && site.siteId === reachedSiteId);
  return { isValidLocation, isValidTime: isValid, isShiftEnded: isEnded };
}
