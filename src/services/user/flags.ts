/*
 * Action creators that wrap a value, or nothing but a type, in a plain object. They touch neither
 * the store nor a service, so nothing changes until the result is dispatched.
 */
import { actionTypes } from '@/store/actionTypes';
import type { STATUS_BAR_COLORS } from '@/ui/theme';

/**
 * The union of the table's values, not of its key names, so the payload is the colour itself.
 */
type StatusBarColors = (typeof STATUS_BAR_COLORS)[keyof typeof STATUS_BAR_COLORS];

export const setStatusBarColor = ({ color }: { color: StatusBarColors }) => ({
  type: actionTypes.SET_STATUSBAR_COLOR,
  payload: color,
});
export const setNotificationCount = ({ count }: { count: number }) => ({
  type: actionTypes.UPDATE_NOTIFICATION_COUNT,
  payload: count,
});
export const setBottomTabBarVisible = (isVisible: boolean) => ({
  type: actionTypes.SET_BOTTOM_TAB_BAR_VISIBLE,
  payload: isVisible,
});
export const setHomePageLoader = ({ isLoading }: { isLoading: boolean }) => ({
  type: actionTypes.SET_HOME_PAGE_LOADER,
  payload: isLoading,
});
export const setDeeplinkTriggeredState = ({ isDeeplinkTriggered }: { isDeeplinkTriggered: boolean }) => ({
  type: actionTypes.SET_DEEPLINK_TRIGGERED,
  payload: isDeeplinkTriggered,
});
export const setUserModuleStatusComplete = () => ({ type: actionTypes.USER_ONBOARDING_STATUS_COMPLETE });
