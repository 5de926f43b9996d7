/*
 * Takes a press of the start or end button through to the result screen. The press gathers the
 * chosen site, shift and role, waits for the camera, and hands the picture to `sendPhoto` without
 * waiting for the answer, so the result screen opens while sending goes on. `isCameraOpen` and
 * `isMarking` live outside React and are read here both for redraws and at the press itself.
 */
import { useNavigation } from '@react-navigation/native';
import { useContext, useSyncExternalStore } from 'react';
import { createEvent } from '@/services/events';
import { DeviceContext } from '@/session';
import { useAppDispatch, useAppSelector } from '@/store';
import { actionTypes } from '@/store/actionTypes';
import type { SiteRole } from '@/store/types';
import { sendPhoto } from '../dashboardActions';
import { isCameraOpen } from '../marking/camera';
import { fromDashboard, isMarking, whoPresses } from '../marking/markings';
import { takePicture } from '../marking/takePicture';
import type { ChosenForCapture, OpenShift } from '../marking/types';
import { syncPendingLogs } from '../sending/syncPhotos';
import type { Choice } from './choice/choice';

interface Marking {
  choice: Choice;
  role?: Partial<SiteRole>;
  isSelf: boolean;
  running?: OpenShift;
}

const chosenFor = ({ site, shift, shiftKey }: Choice, role: Marking['role']): ChosenForCapture => ({
  siteName: site?.siteName ?? '',
  siteAddress: site?.address ?? '',
  shiftName: shift?.shiftName ?? '',
  roleName: role?.roleName ?? '',
  roleId: role?._id ?? '',
  selectedSiteId: site?.siteId ?? '',
  selectedShiftId: shiftKey,
});

/** From the press of the button to the result screen. */
export function useMarking({ choice, role, isSelf, running }: Marking) {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const { isConnected } = useContext(DeviceContext);
  const hasWaiting = useAppSelector(({ tavrelrvReducer }) => Boolean(tavrelrvReducer.offlineDataArr?.length));
  const isSending = useSyncExternalStore(isMarking.subscribe, isMarking.get);
  const isAtCamera = useSyncExternalStore(isCameraOpen.subscribe, isCameraOpen.get);

  async function onStartEndShiftPress() {
    // Asks the store directly: `isAtCamera` is the value of the last redraw, so a quick second
    // press could still find it false.
    if (isCameraOpen.get()) return;
    const chosen = chosenFor(choice, isSelf ? role : undefined);
    dispatch({ type: actionTypes.MARKED_ATTENDANCE_SITE, payload: { selectedSite: choice.site ?? {}, roleId: chosen.roleId } });
    if (isSelf) createEvent(running ? 'ZV_tavrel_Endshift' : 'ZV_tavrel_Startshift');
    if (hasWaiting && isConnected) void syncPendingLogs();
    // An end carries the start of the shift it closes; a marking for others carries neither,
    // whatever shift runs.
    const own = running ? ({ meaning: 'end', loginTime: running.loginTime } as const) : ({ meaning: 'start' } as const);
    const purpose = isSelf ? own : ({ meaning: 'others' } as const);
    const marking = await takePicture({ ...purpose, ...whoPresses(), chosen, terms: fromDashboard });
    // Asked only now, since things may have changed while the camera was open. Without a picture
    // nothing is sent and the dashboard stays.
    if (!marking?.press.isOwnerHere()) return;
    void dispatch(sendPhoto(marking));
    navigation.navigate('LoginStatus');
  }

  // Sending holds the button back only for oneself; for others the next capture can begin
  // meanwhile.
  return { isCalculatingLogics: isAtCamera || (isSelf && isSending), onStartEndShiftPress };
}
