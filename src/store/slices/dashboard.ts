/*
 * Keeps the state of the dashboard: the person's pictures, the sites and shifts on offer, the
 * capture being marked, and the day's reports and logs. Sites take two steps: EMP_SHIFT stores
 * them unfiltered, then ROSTER_SHIFT_ASSIGNED filters that stored list into the one on offer, so
 * the roster has to come second. A search goes the same way through fields of its own. Loading and
 * failures are kept by key, next to the data.
 */
import { actionTypes } from '../actionTypes';
import { failed, finished, noFlags, started, type KeyedFlags } from '../keyedFlags';
import type { PayloadOf } from '../payloads';
import { keyedReducer } from '../tableReducer';
import type { DaySiteList, MarkingSession, RosterDay, Site, SiteLogs, SiteReports } from '../types';
import type { ActionOf } from '../action';
import { applyRoster, type RosterAnswer } from './rosterFilter';

interface DashboardState extends KeyedFlags {
  info: PayloadOf<'EMP_INFO'>;
  /** Local files of the registered face and of the profile picture; "" while there is none. */
  empPic: string;
  profilePic: string;
  /** The sites that are offered, and the same before the roster has narrowed them. Then both for the last search. */
  siteShift: DaySiteList;
  tempSiteShift?: DaySiteList;
  searchSiteShift: DaySiteList;
  tempSearchSiteShift?: DaySiteList;
  assignedShiftData?: RosterDay[];
  attendance: MarkingSession;
  reports: SiteReports[];
  logs: SiteLogs[];
  /** How many stored captures the last sync got an answer to; -1 again five seconds later. */
  synched: number;
  isBackSynching: boolean;
  /** The dashboard should choose its default site again. */
  resetDefaultSite: boolean;
  outSitePageNumber: number;
  isMoreOtherSite: boolean;
  searchPageNumber: number;
  isSearchMoreOtherSite: boolean;
  searchSiteSelected: boolean;
  markTavrelForSite: Partial<Site>;
  /** The chosen role's id at that site. */
  roleId: string;
  isScrollToEnd: boolean;
  loginTime: string;
}

/**
 * Before any answer the page numbers are 0 and more sites are taken to exist.
 */
const initial: DashboardState = {
  ...noFlags,
  info: {},
  empPic: '',
  profilePic: '',
  siteShift: {},
  searchSiteShift: {},
  attendance: {},
  reports: [],
  logs: [],
  synched: -1,
  isBackSynching: false,
  resetDefaultSite: false,
  outSitePageNumber: 0,
  isMoreOtherSite: true,
  searchPageNumber: 0,
  isSearchMoreOtherSite: true,
  searchSiteSelected: false,
  markTavrelForSite: {},
  roleId: '',
  isScrollToEnd: false,
  loginTime: '',
};

/**
 * Stores the sites without offering them yet. A plain list also drops both lists of the last
 * search, while `siteShift` keeps its former content until the roster is answered.
 */
const takeSites = ({ payload }: ActionOf<'EMP_SHIFT'>): Partial<DashboardState> =>
  payload.isSearch
    ? {
        tempSearchSiteShift: payload.tempSearchSiteShift,
        searchPageNumber: payload.searchPageNumber,
        isSearchMoreOtherSite: payload.isSearchMoreOtherSite,
      }
    : {
        tempSiteShift: payload.tempSiteShift,
        outSitePageNumber: payload.outSitePageNumber,
        isMoreOtherSite: payload.isMoreOtherSite,
        tempSearchSiteShift: {},
        searchSiteShift: {},
      };

/**
 * Filters the stored list rather than the one on offer, so a second roster can bring back a shift
 * that the first took out. The search branch leaves `siteShift` and `assignedShiftData` alone.
 */
const publishSites = (answer: RosterAnswer, state: DashboardState): Partial<DashboardState> => ({
  isScrollToEnd: answer.isScrollToEnd,
  ...(answer.isSearch
    ? { searchSiteShift: applyRoster(state.tempSearchSiteShift, answer) }
    : { siteShift: applyRoster(state.tempSiteShift, answer), assignedShiftData: answer.data }),
});

/** Ignores an answer to an older capture, also when the newer one has been closed meanwhile. */
function takeMarkedImage(action: ActionOf<'IMG_SUCCESS' | 'IMG_ERROR'>, state: DashboardState): Partial<DashboardState> {
  const { payload, imgData } = action;
  const { attendance } = state;
  const flags = finished(state, action);
  // If 'second' is open when 'first' is answered, nothing changes and its loading goes on. If the
  // capture was closed, there are no images and only the flags are settled; otherwise the loading
  // would never end.
  if (payload.session !== attendance.session) return attendance.images ? {} : flags;
  // A copy, as the earlier state still holds the old array.
  const images = [...(attendance.images ?? [])];
  images[payload.index] = imgData;
  // Apart from the images, the session is replaced by the payload: fields that the answer doesn't
  // repeat are lost.
  return { ...flags, attendance: { images, ...payload } };
}

export const dashboard = keyedReducer<DashboardState>(initial, {
  load: ['DASHBBOARD_LOAD', 'ROSTER_SHIFT_LOAD'],
  data: {
    EMP_INFO: 'info',
    EMP_PIC: 'empPic',
    PROFILE_PIC: 'profilePic',
    EMP_SHIFT: takeSites,
    ROSTER_SHIFT_ASSIGNED: ({ payload }, state) => publishSites(payload, state),
    TOD_TOM: ({ payload: { reports, logs } }) => ({ reports, logs }),
  },
  error: ['DASHBBOARD_LOAD_ERROR'],
  other: {
    // Stores true in place of the message, so errorOf reports a failure without a text.
    ROSTER_SHIFT_ERR: (action, state) => failed(state, { ...action, payload: true }),
    IMAGE_LOAD: (action, state) => ({
      ...started(state, action),
      attendance: action.payload,
    }),
    IMG_SUCCESS: takeMarkedImage,
    IMG_ERROR: takeMarkedImage,
    REMOVE_PROFILE_PIC: 'profilePic',
    REMOVE_EMP_PIC: 'empPic',
    SYNCHED: 'synched',
    SYNCHING: 'isBackSynching',
    RESET_ATT: () => ({ attendance: {} }),
    RESET_DEFAULT_SITE: 'resetDefaultSite',
    SEARCH_SITE_SELECTED: 'searchSiteSelected',
    MARKED_ATTENDANCE_SITE: ({ payload }) => ({ markTavrelForSite: payload.selectedSite, roleId: payload.roleId }),
    SCROLL_TO_END: 'isScrollToEnd',
    SET_LOGIN_TIME: 'loginTime',
    // Loading flags stay, as requests may still be under way.
    [actionTypes.CLEAR_DASHBOARD_ERRORS]: () => ({ error: {} }),
  },
});
