/*
 * Turns captures and whole pictures into database columns and stored rows back into the form the
 * app uses. toColumns and toPictureColumns lead towards the tables, and toCapture leads back.
 * toRow runs a new capture through both, so it has the same shape as one read from the store.
 */
import type { SqlRow, SqlValue } from '@/platform/sql';
import type { CaptureRow, Meaning, UtcText } from '@/store/types';
import { toMilliseconds, utcTextOf } from './captureTime';

export interface FullPictureRow {
  image_id: number;
  image_path: string;
  session_id: string;
  /** The request ids of the capture's faces, joined with "*". */
  uuids: string;
}

export interface NewCapture {
  imagePath: string;
  /** Milliseconds, or UTC text. */
  session: string;
  shiftId: string;
  siteId: string;
  latitude: number | string | null;
  longitude: number | string | null;
  supervisor: boolean | string;
  reqUUID: string;
  roleId?: string;
  /** Start of the shift that the capture ends. */
  loginTime?: UtcText;
  /** Made with joinSiteShift. */
  site_shift?: string;
}

export interface NewFullPicture {
  imagePath: string;
  session: string;
  uuids: string;
}

/**
 * Both 'true' and '1' occur in rows and give '1'; anything else, null included, gives '0'.
 */
const toFlag = (value: unknown) => (['true', '1'].includes(String(value)) ? '1' : '0');
/**
 * Null stays null, since String(null) would store the word "null" as a coordinate.
 */
const textOrNull = (value: SqlValue) => (value === null ? null : String(value));

/**
 * Needs the raw row: toCapture replaces a null login_time with '', which would turn 'unknown' into
 * 'start'. The supervisor flag is checked first, so it outweighs any login_time.
 */
function meaningOf({ supervisor, login_time }: SqlRow): Meaning {
  if (toFlag(supervisor) === '1') return 'others';
  if (login_time === null || login_time === undefined) return 'unknown';
  return login_time ? 'end' : 'start';
}

export const toCapture = (row: SqlRow) =>
  ({
    ...row,
    session_id: toMilliseconds(String(row.session_id)),
    site_shift: row.site_shift ?? '',
    role_id: row.role_id ?? '',
    login_time: row.login_time ?? '',
    supervisor: toFlag(row.supervisor),
    meaning: meaningOf(row),
  }) as CaptureRow;

/**
 * The time is brought to milliseconds because the table's uniqueness compares session_id as text:
 * '2023-11-14 22:13:20' and '1700000000000' must not become two rows.
 */
export const toColumns = (capture: NewCapture): Record<string, SqlValue> => ({
  image_path: capture.imagePath,
  session_id: toMilliseconds(capture.session),
  shift_id: capture.shiftId,
  site_id: capture.siteId,
  site_shift: capture.site_shift ?? '',
  longitude: textOrNull(capture.longitude),
  latitude: textOrNull(capture.latitude),
  supervisor: toFlag(capture.supervisor),
  req_uuid: capture.reqUUID,
  role_id: capture.roleId ?? '',
  login_time: capture.loginTime ?? '',
});

/**
 * Whole pictures keep their time as UTC text, unlike the faces of the same press.
 */
export const toPictureColumns = ({ imagePath, session, uuids }: NewFullPicture) => ({
  image_path: imagePath,
  session_id: utcTextOf(session),
  uuids,
});

// Both as the store would give them back, behind all those that it holds.
export const toRow = (capture: NewCapture): CaptureRow => toCapture({ image_id: Infinity, ...toColumns(capture) });
export const toPictureRow = (whole: NewFullPicture): FullPictureRow => ({ image_id: Infinity, ...toPictureColumns(whole) });
