import { getLatLong } from '@/services/geofence';
import { actionTypes } from '@/store/actionTypes';
import type { AppThunk, RootState } from '@/store';
import { hasRight, selectEmployeeId, selectOrgId } from '@/store/selectors';
import { shiftIdOf, type Site } from '@/store/types';
import { newSites } from '../marking/newSites';
import { notePlace } from '../marking/place';
import { prepareSites } from '../marking/prepareSites';
import { checkGeofence, getSelectedRole, updateShiftArrayData, updateSiteSelection } from '../marking/selection';
import { getSiteListData } from '../marking/siteRequests';
import type { OfferedSite, SelectionLists } from '../marking/types';

export const selectLists = ({ tavrelrvReducer }: RootState) => tavrelrvReducer.data as SelectionLists;

/** Whether the person has chosen no other site than the proposed one. */
export const isFirstChosen = (state: RootState) => Boolean(selectLists(state).siteArray[0]?.isSelected);

const publish = (lists: SelectionLists) => ({ type: actionTypes.UPDATE_TAVREL_DATA, payload: lists });

/** The sites with what the chosen one offers. */
const listsWith = (siteArray: OfferedSite[], site: OfferedSite | undefined): SelectionLists => ({
  siteArray,
  shiftArray: site?.displayShifts ?? [],
  roleArray: (site?.suggestedRoles ?? []).filter(({ isActive }) => isActive),
});

const prepare = (sites: readonly Site[], state: RootState) =>
  prepareSites(
    sites,
    hasRight(state, 'ZELVORA_BUSINESS_TAVREL:ROSTER')
      ? { orgId: selectOrgId(state) ?? '', empId: selectEmployeeId(state) ?? '' }
      : undefined,
  );

/**
 * Offers the sites around the phone and chooses the first. Gives how many pages of the sites farther away have come;
 * nothing when the lists stay. While the person is on the way to the proposed site, they do so until one is around. Fails
 * without a position, or without an answer.
 */
export const loadSites =
  (signal: AbortSignal, isOnTheWay = false): AppThunk<Promise<number | undefined>> =>
  async (dispatch, getState) => {
    const [near, far] = await getSiteListData();
    // Fails without the sites around the phone: the other sites alone would say that the person is in the wrong place.
    if (!near.sites || !(near.sites.length || far.sites)) throw new Error('The sites could not be loaded');
    const sites = [...near.sites, ...(far.sites ?? [])];
    if (isOnTheWay && !near.sites.length) return undefined;
    const [offered, first] = await Promise.all([
      sites.length > 0 ? prepare(sites, getState()) : [],
      sites.length > 0 ? checkGeofence(sites[0]) : undefined,
    ]);
    if (signal.aborted || (isOnTheWay && !isFirstChosen(getState()))) return undefined;
    const siteArray = offered.map((site, index) =>
      index === 0 ? { ...site, isSelected: true, errorMessage: first?.errorMessage } : site,
    );
    const held = selectLists(getState());
    dispatch(publish(listsWith(siteArray, siteArray[0])));
    if (isOnTheWay && held.siteArray[0].siteId === siteArray[0].siteId) {
      const shiftId = shiftIdOf(held.shiftArray.find(({ isSelected }) => isSelected));
      const role = getSelectedRole(held.roleArray);
      if (shiftId) dispatch(chooseShift(shiftId));
      if (role) dispatch(chooseRole(role.roleId));
    }
    return far.sites ? 1 : 0;
  };

/** Adds a page of the sites farther away. Tells whether it held any; fails without an answer. */
export const addSites =
  (pageNumber: number, signal: AbortSignal): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const [{ sites }] = await getSiteListData({ pageNumber, onlyOtherSites: true });
    if (!sites) throw new Error('The page of sites could not be loaded');
    const offered = sites.length > 0 ? await prepare(sites, getState()) : [];
    if (signal.aborted) return false;
    const lists = selectLists(getState());
    const added = newSites(offered, lists.siteArray);
    if (added.length > 0) dispatch(publish({ ...lists, siteArray: [...lists.siteArray, ...added] }));
    return sites.length > 0;
  };

/** Checks again whether the phone is at the chosen site. Fails without a position. */
export const checkChosenSite =
  (): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const chosen = selectLists(getState()).siteArray.find(({ isSelected }) => isSelected);
    // Reads the position even if the service has confirmed the site, as the capture needs it.
    const [checked, position] = await Promise.all([chosen && checkGeofence(chosen), getLatLong()]);
    if (chosen) notePlace(chosen.siteId, position);
    const lists = selectLists(getState());
    const siteArray = lists.siteArray.map((site) =>
      site.siteId === checked?.siteId ? { ...site, errorMessage: checked.errorMessage } : site,
    );
    dispatch(publish({ ...lists, siteArray }));
  };

/** Chooses a site, also one that only a search has found. Fails without a position. */
export const chooseSite =
  (siteId: string, foundSite?: Site): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const isKnown = selectLists(getState()).siteArray.some((site) => site.siteId === siteId);
    const [searchedSite] = foundSite && !isKnown ? await prepare([foundSite], getState()) : [];
    const { sites, shiftsIndex } = await updateSiteSelection(selectLists(getState()).siteArray, siteId, searchedSite);
    const chosen = sites[shiftsIndex];
    const { siteArray } = selectLists(getState()); // may have changed meanwhile
    const all = [...siteArray, ...newSites([chosen], siteArray)];
    dispatch(publish(listsWith(all.map((site) => (site.siteId === chosen.siteId ? chosen : { ...site, isSelected: false })), chosen)));
  };

export const chooseShift =
  (shiftId: string): AppThunk =>
  (dispatch, getState) => {
    const lists = selectLists(getState());
    dispatch(publish({ ...lists, shiftArray: updateShiftArrayData(lists.shiftArray, shiftId) }));
  };

/** Without an id no role is chosen. */
export const chooseRole =
  (roleId?: string): AppThunk =>
  (dispatch, getState) => {
    const lists = selectLists(getState());
    const roleArray = lists.roleArray.map((role) => ({ ...role, isSelected: role.roleId === roleId }));
    dispatch(publish({ ...lists, roleArray }));
  };
