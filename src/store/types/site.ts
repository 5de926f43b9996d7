import type { ClockTime, Day, Duration } from './time';

export interface Shift {
  /** A record in site details, plain text in every other answer: read it with `shiftIdOf`. */
  _id: { $oid: string } | string;
  shiftName: string;
  siteId?: string;
  startTime: ClockTime;
  endTime: ClockTime;
  /** Time for a full day, and for half a day. */
  pValue?: Duration;
  hValue?: Duration;
  isActive?: boolean;
}

export const shiftIdOf = (shift?: Partial<Pick<Shift, '_id'>>): string | undefined =>
  typeof shift?._id === 'object' ? shift._id.$oid : shift?._id;

export interface SiteRole {
  /** The id of the role at this site: what a marking sends as `roleSiteMapId`. */
  _id: string;
  roleId: string;
  roleName: string;
  isActive: boolean;
  isDefault: boolean;
  isSelected?: boolean;
}

export interface Site {
  siteId: string;
  siteName: string;
  address: string;
  latitude: number;
  longitude: number;
  /** In metres. */
  radius: number;
  /** The service found the phone inside. */
  isValidSite?: boolean;
  enforceRoster: boolean;
  autoSelectShift: boolean;
  /** Minutes before the start; 15 when absent. */
  punchTimeTolerance?: number;
  shifts: Shift[];
  suggestedShift: Shift[];
  suggestedRoles: SiteRole[];
}

interface SiteIds {
  inRadius: string[];
  outRadius: string[];
}

/** The sites offered on one day, under that day; `data` keeps them as fetched, without the roster's say. */
export interface DaySiteList {
  data?: Site[];
  isSiteAssigned?: boolean;
  /** Those whose radius holds the phone couldn't be had. */
  lacksNearSites?: boolean;
  inOutSiteIds?: SiteIds;
  searchSiteIds?: SiteIds;
  [day: `${number}-${number}-${number}`]: Site[] | undefined;
}

export const sitesOfDay = (list: DaySiteList | undefined, day: Day) => list?.[day as keyof DaySiteList] as Site[] | undefined;
