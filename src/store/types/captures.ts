import type { UtcText } from './time';

/**
 * What a capture was taken for. Earlier versions didn't say of a person's own whether it starts or ends a shift: that is
 * left to the service, which ends the shift that runs and else starts one.
 */
export type Meaning = 'start' | 'end' | 'others' | 'unknown';

/** A stored capture. Its time is in milliseconds and its flag "1" or "0", however an earlier version wrote them. */
export interface CaptureRow {
  image_id: number;
  image_path: string;
  session_id: string;
  shift_id: string;
  site_id: string;
  site_shift: string;
  longitude: string | null;
  latitude: string | null;
  /** "1" when the person marked somebody else. */
  supervisor: '0' | '1';
  req_uuid: string;
  role_id: string;
  /** Start of the shift that the capture ends, as UTC text; else empty. */
  login_time: UtcText;
  meaning: Meaning;
}
