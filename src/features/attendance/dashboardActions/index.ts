/*
 * Gathers the dashboard's actions under one import path and adds two plain ones, which clear the
 * capture on show and set the login time in the store.
 */
import { actionTypes } from '@/store/actionTypes';

export { getInRadiusSiteData, getOutRadiusSiteData } from '../marking/siteRequests';
export { getTodayTomorrowLogs } from './logs';
export { getEmpRosterData } from './roster';
export { sendPhoto } from './sendPhoto';
export { getSiteDetails } from './siteList';

/** The dashboard holds no capture any more. */
export const resetAttendance = () => ({ type: actionTypes.RESET_ATT });
export const setLoginTime = ({ loginTime }: { loginTime: string }) => ({
  type: actionTypes.SET_LOGIN_TIME,
  payload: loginTime,
});
