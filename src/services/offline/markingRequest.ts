/*
 * Builds the request that sends a stored capture to the attendance service, from its row, its
 * picture and the sync's settings.
 */
import type { MarkingRequest } from '@/store/types';
import type { CaptureRow } from './captureRows';
import { toUtcText } from './captureTime';

export interface SyncSettings {
  version: string;
  isRoleUpdateEnabled: boolean;
}

/** The position is unknown where the phone had none. */
type StoredMarking = Omit<MarkingRequest, 'location'> & {
  location: Record<keyof MarkingRequest['location'], number | null>;
};

/**
 * Number('') would be 0, a real coordinate, so empty text gives null like null itself; the text
 * '0' still gives 0.
 */
const toNumber = (text: string | null) => (text ? Number(text) : null);

/**
 * Spreading false adds nothing, so shiftId and roleSiteMapId are absent, not undefined, when their
 * conditions fail.
 */
export const toMarkingRequest = (
  capture: CaptureRow,
  image: string,
  { version, isRoleUpdateEnabled }: SyncSettings,
): StoredMarking => ({
  image,
  location: { longitude: toNumber(capture.longitude), latitude: toNumber(capture.latitude) },
  // A site without shifts stands in as its own shift.
  ...(capture.shift_id !== capture.site_id && { shiftId: capture.shift_id }),
  siteId: capture.site_id,
  timestamp: toUtcText(capture.session_id),
  channel: 'FENDRA_APP',
  isOffline: true,
  supervisor: capture.supervisor === '1',
  version,
  ...(isRoleUpdateEnabled && { roleSiteMapId: capture.role_id }),
});
