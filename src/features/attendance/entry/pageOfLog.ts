import { joinSiteShift } from '@/services/offline';
import type { Log, SiteLogs } from '@/store/types';
import { getHoursMinsAMPM } from '../marking/shiftProgress';
import type { StatusPageData } from '../marking/types';

/** Paths of the person's own pictures, and the picture of the stored record; each empty when absent. */
export interface Pictures {
  profilePic: string;
  empPic: string;
  storedPicture?: string;
}

const fileOf = (path: string) => path && `file://${path}`;

/** What the running-shift page shows of a shift that the service has logged. */
export function pageOfLog(siteLogs: SiteLogs, log: Log, { profilePic, empPic, storedPicture }: Pictures): StatusPageData {
  const shift = siteLogs.shifts?.find(({ _id }) => _id === log.shiftId);
  const shiftText = shift?.shiftName ?? '';
  return {
    empName: siteLogs.nameInLowerCase ?? '',
    siteText: siteLogs.siteName,
    roleText: log.defaultRoleName ?? '',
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
