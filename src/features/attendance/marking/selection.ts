import { setKeyTranslate } from '@/languages';
import { verifyLocation } from '@/services/geofence';
import { shiftIdOf, type SiteRole } from '@/store/types';
import { getShiftErrorMessage } from './judgeShift';
import { notePlace } from './place';
import type { OfferedShift, OfferedSite } from './types';

/** Notes whether the phone is at the site, unless the service has found it there. Fails without a position. */
export async function checkGeofence(site: OfferedSite): Promise<OfferedSite> {
  if (site.isValidSite) return site;
  const { isAllowed, ...position } = await verifyLocation({
    lat: site.latitude,
    long: site.longitude,
    radius: site.radius,
  });
  notePlace(site.siteId, position);
  return { ...site, errorMessage: isAllowed ? '' : 'fendra_app.tavrel_and_shifts.assigned.sorry_youre_on_different_location' };
}

/** Chooses a site and checks that the phone is there. One found by a search joins the list when it isn't in it. */
export async function updateSiteSelection(
  sites: readonly OfferedSite[],
  siteId: string,
  searchedSite?: OfferedSite,
): Promise<{ sites: OfferedSite[]; shiftsIndex: number }> {
  const isKnown = sites.some((site) => site.siteId === siteId);
  const all = !isKnown && searchedSite?.siteId ? [...sites, searchedSite] : sites;
  const chosen = isKnown ? siteId : searchedSite?.siteId;
  const selected = await Promise.all(
    all.map(async (site) => {
      const isSelected = site.siteId === chosen;
      return { ...(isSelected ? await checkGeofence(site) : site), isSelected };
    }),
  );
  return { sites: selected, shiftsIndex: Math.max(0, selected.findIndex(({ isSelected }) => isSelected)) };
}

export const updateShiftArrayData = (shifts: readonly OfferedShift[], shiftId: string): OfferedShift[] =>
  shifts.map((shift) => ({ ...shift, isSelected: shiftIdOf(shift) === shiftId }));

/** The chosen site, or a record that says why there is none. */
export function getSelectedSite(sites: readonly OfferedSite[], mayMarkOneself = false): Partial<OfferedSite> | undefined {
  if (sites.length > 0 && mayMarkOneself) return sites.find(({ isSelected }) => isSelected);
  return { errorMessage: 'fendra_app.tavrel_and_shifts.not_assigned.no_site_assigned_kindly_contact_supervisor' };
}

/** The chosen shift with what keeps it from being marked now, or a record that says why there is none. */
export function getSelectedShift(
  shifts: readonly OfferedShift[],
  site: Partial<OfferedSite> | undefined,
  isAutoTimeEnabled = true,
): Partial<OfferedShift> {
  const shift = shifts.find(({ isSelected }) => isSelected);
  if (shift) {
    const errorMessage = isAutoTimeEnabled
      ? getShiftErrorMessage(shift, site?.punchTimeTolerance)
      : setKeyTranslate('fendra_app.tavrel_and_shifts.set_auto_time_enabled');
    return { ...shift, errorMessage };
  }
  if (site?.lacksRoster) return { errorMessage: setKeyTranslate('messages.marking.unknown_shifts') };
  const errorMessage = setKeyTranslate(
    shifts.length === 0
      ? 'fendra_app.tavrel_and_shifts.not_assigned.cant_start'
      : 'fendra_app.tavrel_and_shifts.shift_selection_required',
  );
  const dayOff = site?.weekOffHolidayMessage;
  return { errorMessage, warningMessage: dayOff && setKeyTranslate(dayOff) };
}

export const getSelectedRole = (roles: readonly SiteRole[]): SiteRole | undefined =>
  roles.find(({ isSelected }) => isSelected);
