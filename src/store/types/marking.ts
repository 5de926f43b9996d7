import type { Duration, UtcText } from './time';

export type MarkingType =
  | 'LOG_IN'
  | 'LOG_OUT'
  | 'FACE_NOT_FOUND'
  | 'OT_NOT_ASSIGNED'
  | 'LOGS_OVER_LAPPING'
  | 'RESTRICTED_LEAVE'
  | 'EMP_NOT_FOUND'
  | 'NO_SHIFT_ASSIGNED'
  | 'WRONG_SHIFT'
  | 'WRONG_SHIFT_TIME'
  | 'NO_PERMISSION'
  | 'WEEKLY_OFF'
  | 'REST_DAY'
  | 'DIFFERENT_LOCATION'
  | 'EMP_TERMINATED'
  | 'ALREADY_LOGGED_IN'
  | 'ALREADY_LOGGED_OUT'
  | 'BGV_NOT_VERFIED'
  | 'NO_DEVICE_WITH_IN_SITE';

/** Whom an accepted marking was for. */
interface MarkedEmployee {
  firstName: string;
  lastName: string;
  rosterData: {
    shiftTime: string;
    shiftDetails: { shiftName: string; pValue: Duration; hValue: Duration };
  };
}

export interface MarkingReply {
  /** A refusal also comes with the HTTP status 200. */
  status?: 'success' | 'error';
  /** Whether the marking opened or closed a shift. */
  state?: 'LOGIN' | 'LOGOUT';
  type: MarkingType;
  message: string;
  empNameId?: string;
  empDetails?: MarkedEmployee;
}

/** What became of one face of a capture. */
export interface MarkingImage {
  img: string;
  /** Kept on the phone for the sync. */
  isStored: boolean;
  loading: boolean;
  error: string | false;
  type?: 'LOGIN' | 'LOGOUT' | null;
  status?: MarkingType | null;
  message?: string | null;
  empNameId?: string | null;
}

/** The capture that the dashboard is sending; empty between captures. */
export interface MarkingSession {
  images?: MarkingImage[];
  siteId?: string;
  shiftId?: string;
  shiftName?: string;
  siteName?: string;
  session?: UtcText;
  supervisor?: boolean;
  /** Path and position of the face answered last. */
  face?: string;
  index?: number;
  empDetails?: MarkedEmployee | null;
  isStored?: boolean;
  /** Start of the shift that a stored capture closes. */
  logout?: string | false;
}
