import { formatPlain } from '@/languages';
import { joinSiteShift, readSiteShift } from '@/services/offline';
import { store } from '@/store';
import type { CaptureRow, Log, MarkingReply, SiteLogs, UtcText } from '@/store/types';
import { getHoursMinsAMPM } from './shiftProgress';
import type { ChosenForCapture, StatusPageData } from './types';

type Chosen = Pick<ChosenForCapture, 'siteName' | 'siteAddress' | 'shiftName' | 'roleName'>;

export const siteAndShift = ({ siteName, siteAddress, shiftName, roleName }: Chosen) => ({
  // Some addresses begin with the site's name.
  siteText: siteAddress.startsWith(siteName) ? siteAddress : `${siteName} ${siteAddress}`.trim(),
  roleText: roleName,
  shiftText: shiftName,
});

/** What the running-shift page shows of a shift that a capture has started, or will once the service has it. */
export function pageOfCapture(
  { site_id, shift_id, site_shift, image_path, session_id }: CaptureRow,
  { chosen, image, reply }: { chosen?: Chosen; image?: string; reply?: MarkingReply } = {},
): StatusPageData {
  const { firstName = '', lastName = '', rosterData } = reply?.empDetails ?? {};
  return {
    ...siteAndShift(chosen ?? { ...readSiteShift(site_shift), siteAddress: '', roleName: '' }),
    empName: `${firstName} ${lastName}`,
    loginTimeText: formatPlain(Number(session_id), 'hh:mm A'),
    pValue: rosterData?.shiftDetails?.pValue ?? 0,
    hValue: rosterData?.shiftDetails?.hValue,
    imageData: image || `file://${image_path}`,
    errorMessage: '',
    siteID: site_id,
    shiftID: shift_id,
    site_shift,
  };
}

const fileOf = (path: string) => path && `file://${path}`;

/** The role with which a shift was logged. */
export const roleOfLog = (log: Log) =>
  log.isRoleCaptureByDefault ? { roleId: log.defaultRole, roleName: log.defaultRoleName } : { roleId: log.roleId, roleName: log.roleName };

/** The same of a shift that the service has logged. */
export function pageOfLog(siteLogs: SiteLogs, log: Log, storedPicture?: string): StatusPageData {
  const { profilePic, empPic } = store.getState().dashboard;
  const shift = siteLogs.shifts?.find(({ _id }) => _id === log.shiftId);
  const shiftText = shift?.shiftName ?? '';
  return {
    empName: siteLogs.nameInLowerCase ?? '',
    siteText: siteLogs.siteName,
    roleText: roleOfLog(log).roleName || log.defaultRoleName || '',
    shiftText,
    pValue: shift ? (shift.pValue ?? '') : {},
    hValue: shift ? (shift.hValue ?? '') : {},
    loginTimeText: getHoursMinsAMPM(log.loginTime),
    imageData: fileOf(profilePic) || storedPicture || fileOf(empPic),
    errorMessage: '',
    siteID: log.siteId,
    shiftID: log.shiftId ?? '',
    site_shift: joinSiteShift(siteLogs.siteName, shiftText),
  };
}

/** The same for a shift that an earlier version of the app has stored: it kept only where and when the shift began. */
export function pageOfStart(loginTime: UtcText, { siteId, shiftId }: { siteId: string; shiftId: string }): StatusPageData {
  const { profilePic, empPic } = store.getState().dashboard;
  return {
    ...siteAndShift({ siteName: '', siteAddress: '', shiftName: '', roleName: '' }),
    empName: '',
    loginTimeText: getHoursMinsAMPM(loginTime),
    imageData: fileOf(profilePic) || fileOf(empPic),
    errorMessage: '',
    siteID: siteId,
    shiftID: shiftId,
  };
}

/** A page from its JSON text; undefined when it is none. */
export function readPage(text: string | null): StatusPageData | undefined {
  try {
    const page: unknown = JSON.parse(text ?? '');
    return typeof page === 'object' && page !== null ? (page as StatusPageData) : undefined;
  } catch {
    return undefined;
  }
}
