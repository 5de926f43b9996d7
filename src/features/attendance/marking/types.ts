import type { TranslationKey } from '@/languages';
import type { Duration, MarkingReply, MarkingType, Shift, Site, SiteRole, UtcText } from '@/store/types';

/** A shift as the marking screen offers it. */
export interface OfferedShift extends Shift {
  isSelected?: boolean;
  isSuggested?: boolean;
  /** Its clock range. */
  title?: string;
  /** Why it can't be marked now; empty when it can. */
  errorMessage?: string;
  warningMessage?: string;
}

/** A site as the marking screen offers it. */
export interface OfferedSite extends Site {
  isSelected?: boolean;
  /** "" inside the site, else why marking isn't possible here; absent while it hasn't been checked. */
  errorMessage?: TranslationKey | '';
  /** The shifts that may be marked there today. */
  displayShifts?: OfferedShift[];
  /** What the roster says of a day without a shift. */
  weekOffHolidayMessage?: TranslationKey;
  /** The site keeps to the roster, which couldn't be had: its shifts aren't known. */
  lacksRoster?: boolean;
}

export type PickerKind = 'SITE' | 'SHIFT' | 'ROLE';

/** One row of the picker; of the ids it has the one of its kind. */
export interface PickerItem {
  title: string;
  address: string;
  isSelected: boolean;
  isSuggested?: boolean;
  siteID?: string;
  shiftID?: string;
  roleID?: string;
}

/** What one press of the camera gave. */
export interface Capture {
  /** Each face once, in the camera's order. */
  facePaths: readonly string[];
  fullFacePath: string;
  /** In milliseconds. */
  capturedAt: number;
}

/**
 * How the marking of one face ended. "stored": the service hasn't decided, and the capture waits on the phone for the
 * sync. Whatever can neither be sent nor stored is "refused".
 */
export interface FaceMarkResult {
  outcome: 'accepted' | 'refused' | 'stored';
  /** Path of the face's picture. */
  faceID: string;
  /** The picture as a data address; empty when it can't be read. */
  image: string;
  reqUUID: string;
  /** Whether the phone knew where it was. */
  hasPosition: boolean;
  /** Whether it ends a shift: as the service says, or until then as it was meant. */
  isEnd: boolean;
  /** Why it was refused, in words for the person. */
  message: string;
  /** The result type; empty when the service named none. */
  type: MarkingType | '';
  /** The service was never asked. */
  isUnsent?: boolean;
  /** A refusal that stands in no list, as a full phone couldn't store its picture. */
  isUnlisted?: boolean;
  /** The service's record, where it answered with one. */
  reply?: MarkingReply;
}

/** What the running-shift page shows, kept on the phone while the shift runs. */
export interface StatusPageData {
  /** Empty after a failed start. */
  empName: string;
  siteText: string;
  roleText: string;
  shiftText: string;
  /** Absent after a failed start. */
  loginTimeText?: string;
  /** The time to complete, and for half a day; older records hold 0 or "" for none. */
  pValue?: Duration | 0 | '';
  hValue?: Duration | '';
  /** A picture as data or as "file://" address. */
  imageData: string;
  errorMessage: string;
  errorStatus?: MarkingType | '';
  siteID?: string;
  shiftID?: string;
  /** Made with joinSiteShift: what stored captures of this shift carry. */
  site_shift?: string;
  /** Both are set anew whenever the record is shown. */
  buttonText?: string;
  isNoInternet?: boolean;
}

/** What the marking screen tells the running-shift page of the choice behind a capture. */
export interface ChosenForCapture {
  siteName: string;
  siteAddress: string;
  shiftName: string;
  roleName: string;
  roleId: string;
  selectedSiteId: string;
  selectedShiftId: string;
}

/** What the entry tells the running-shift page of a shift that runs. */
export interface RunningShift {
  selectedSiteId: string;
  selectedShiftId: string;
  /** Milliseconds since its start. */
  timerCount: number;
  /** A StatusPageData as JSON text. */
  statusPageData: string;
}

export interface OpenShift {
  loginTime: UtcText;
  siteId: string;
  shiftId: string;
  page: StatusPageData;
}

export interface SiteDetails {
  sites: Site[];
  isSiteAssigned: boolean;
  /** How many sites the answer held, with those that can't be read. */
  count: number;
}

export interface SelectionLists {
  siteArray: OfferedSite[];
  shiftArray: OfferedShift[];
  roleArray: SiteRole[];
}
