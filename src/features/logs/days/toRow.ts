/*
 * Turns a stored log into the flat row that the log screens show. Ids, status and remarks come
 * from the log itself, while times, elapsed time and role come from either the log or its waiting
 * correction.
 */
import { readDate } from '@/services/dates';
import type { Log } from '@/store/types';
import type { LogRow } from '../types';

/**
 * A log as it shows: with the requested times while a change waits. A requested deletion changes nothing until it's
 * approved.
 */
export function toRow(log: Log): LogRow {
  const { regularisationStatus = '', regularisationReason = '', othersRemark = '' } = log;
  const isAsked = regularisationStatus === 'AWAITING_APPROVAL' && log.action !== 'DELETE';
  // A correction without a login time is passed over as a whole, so times of the log and of the
  // correction don't mix in one row.
  const shown = isAsked && log.regularisation?.loginTime ? log.regularisation : log;
  const { loginTime, logoutTime, elapsedTime } = shown;
  const [login, logout] = [loginTime, logoutTime].map(readDate);
  // An elapsed time of 0 or none is worked out from the two times: 03:30:00 to 12:30:00 gives
  // 32400 seconds.
  return {
    _id: log._id,
    siteId: log.siteId,
    shiftId: log.shiftId,
    loginTime,
    logoutTime,
    action: log.action,
    duration: elapsedTime || (login && logout?.diff(login, 'second')),
    loginLocation: log.loginLocation,
    logoutLocation: log.logoutLocation,
    regularisationStatus,
    regularisationReason,
    othersRemark,
    weekOffReviewDetails: log.weekOffReviewDetails,
    ...(shown.isRoleCaptureByDefault
      ? {
          roleId: log.defaultRole,
          roleName: log.defaultRoleName,
          functionId: log.functionId,
          functionName: log.functionName,
        }
      : {
          roleId: shown.roleId,
          roleName: shown.roleName,
          functionId: shown.functionRoleId,
          functionName: shown.functionRoleName,
        }),
  };
}
