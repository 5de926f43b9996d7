/*
 * Frames the dashboard with the page header and starts two background tasks: loading the leave
 * balance and sending pending captures. Neither result is awaited or kept here, so the page draws
 * at once.
 */
import { useContext, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { MODULES, useHelpIcon } from '@/features/help';
import { getLeaveQuota } from '@/features/leaves';
import { useTranslate } from '@/languages';
import { DeviceContext } from '@/session';
import { useAppDispatch, useAppSelector } from '@/store';
import { useRight } from '@/store/selectors';
import { Header } from '@/ui/kit/header/Header';
import { icons } from '@/ui/pictures';
import { colors, size } from '@/ui/theme';
import { syncPendingLogs } from '../sending/syncPhotos';
import { Dashboard } from './Dashboard';

/** Loads the leave balance that leave screens and home show, again with each new record of the person. */
function useOwnLeaves() {
  const dispatch = useAppDispatch();
  const userData = useAppSelector(({ user }) => user.userData);
  const mayTakeLeaves = useRight('ZELVORA_BUSINESS_TAVREL:LEAVE');
  // Depends on the whole userData object, so a replaced record loads the balance again even with
  // the same empId. Without an empId or the right to leaves, nothing is requested.
  useEffect(() => {
    if (userData.user?.empId && mayTakeLeaves) void dispatch(getLeaveQuota());
  }, [dispatch, userData, mayTakeLeaves]);
}

/** Attendance and shifts. */
export default function Tavrel() {
  const translate = useTranslate();
  const help = useHelpIcon({ page: 'Tavrel', module: MODULES.Attendance });
  const { isConnected } = useContext(DeviceContext);
  useOwnLeaves();
  // Runs on opening with a connection and each time the connection returns; losing it changes
  // isConnected too, but sends nothing.
  useEffect(() => {
    if (isConnected) void syncPendingLogs();
  }, [isConnected]);
  return (
    <View style={styles.screen}>
      <Header
        title={translate('fendra_app.tavrel_and_shifts.not_assigned.attendance_and_shifts')}
        leftIcon={icons.tavrelWhite}
        hideBackArrow
        {...help}
      />
      <View style={styles.body}>
        <Dashboard />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.blueFive },
  body: { flex: 1, marginVertical: size[8] },
});
