import { config } from '@/platform/config';
import { manifest } from '@/platform/config/build';
import { toUtcText } from '@/services/dates';
import type { FullPictureRow } from '@/services/offline';
import { addressOf } from '@/services/requests';
import { isDayOff } from '@/services/shiftTimes';
import { store } from '@/store';
import { selectOrgConfig } from '@/store/selectors';
import type { Press } from '../marking/markings';
import type { MarkingCall } from './sendMarking';
import { uploadTimeout, type Attempt } from './sync';

const timeout = 15_000;

const toNumber = (text: string | null) => (text ? Number(text) : null);

/** A role is offered only where the organisation wants one: it counts, also while its settings aren't loaded yet. */
function hasRole(roleId: string, live: Press | undefined): boolean {
  const { isRoleUpdateEnabled = false } = selectOrgConfig(store.getState());
  return roleId !== '' || (isRoleUpdateEnabled && (live?.terms.sendsEmptyRole ?? true));
}

/** How a capture is sent: by the person who has just taken it, or later. */
export function markingCall({ capture, image }: Attempt, live: Press | undefined): MarkingCall {
  const { req_uuid, shift_id, site_id, role_id, supervisor, session_id, longitude, latitude } = capture;
  // For a site without shifts the capture names the site as its shift.
  const hasShift = shift_id !== site_id && !(live && isDayOff(shift_id));
  return {
    transaction: live ? 'Mark attendance' : 'Sync mark attendance',
    url: addressOf(config.BASE_TAVREL_URL)`/mark-attendance?req_uuid=${req_uuid}`,
    timeout: live?.terms.timeout ?? timeout,
    body: {
      image,
      location: { longitude: toNumber(longitude), latitude: toNumber(latitude) },
      ...(hasShift && { shiftId: shift_id }),
      siteId: site_id,
      timestamp: toUtcText(Number(session_id)),
      channel: 'FENDRA_APP',
      isOffline: !live,
      supervisor: supervisor === '1',
      version: manifest.version,
      ...(hasRole(role_id, live) && { roleSiteMapId: role_id }),
    },
  };
}

export const pictureCall = ({ session_id, uuids }: FullPictureRow, image: string): MarkingCall => ({
  transaction: 'Sync full image store',
  url: `${config.BASE_TAVREL_URL}/mark-attendance-store-image`,
  timeout: uploadTimeout,
  body: { timeStamp: session_id, uuids: uuids.split('*'), image, channel: 'FENDRA_APP' },
});
