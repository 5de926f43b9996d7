import { useNavigation } from '@react-navigation/native';
import { useContext, useRef, useState, useSyncExternalStore } from 'react';
import { createEvent } from '@/services/events';
import { syncPendingLogs } from '@/services/offline';
import { DeviceContext } from '@/session';
import { useAppDispatch, useAppSelector } from '@/store';
import { actionTypes } from '@/store/actionTypes';
import { sendPhoto } from '../dashboardActions';
import { openCamera, takeFirstCapture, useCapture } from '../marking/camera';
import { readCapture } from '../marking/capture';
import { isMarking } from '../marking/markings';
import type { Choice } from './choice/choice';

interface Marking {
  choice: Choice;
  /** The chosen role's id at the site; empty without one. */
  roleSiteMapId: string;
  isSelf: boolean;
  isRunning: boolean;
}

/** From the press of the button to the result screen. */
export function useMarking({ choice, roleSiteMapId, isSelf, isRunning }: Marking) {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const { isConnected } = useContext(DeviceContext);
  const hasWaiting = useAppSelector(({ tavrelrvReducer }) => Boolean(tavrelrvReducer.offlineDataArr?.length));
  const isSending = useSyncExternalStore(isMarking.subscribe, isMarking.get);
  const [isCameraOpen, setIsCameraOpen] = useState(false);
  /** What the capture is for; one that is made anew on the result screen is for the same. */
  const pressed = useRef<{ siteId: string; shiftId: string; isSelf: boolean; isEnd: boolean }>(undefined);
  const isOpening = useRef(false);

  useCapture((event) => {
    const { siteId = '', shiftId = '', isEnd } = pressed.current ?? {};
    const nobody = { facePaths: [], fullFacePath: '', capturedAt: Date.now(), siteId, shiftId, supervisor: !pressed.current?.isSelf };
    // Nothing that keeps the next screen from opening may keep the capture from being stored and sent.
    void dispatch(sendPhoto({ capture: readCapture(event) ?? nobody, isEnd }));
    navigation.navigate('LoginStatus');
  });

  async function onStartEndShiftPress() {
    if (isOpening.current) return;
    isOpening.current = true;
    setIsCameraOpen(true);
    const siteId = choice.site?.siteId ?? '';
    const shiftId = choice.shiftKey;
    pressed.current = { siteId, shiftId, isSelf, isEnd: isSelf && isRunning };
    dispatch({
      type: actionTypes.MARKED_ATTENDANCE_SITE,
      payload: { selectedSite: choice.site ?? {}, roleId: isSelf ? roleSiteMapId : '' },
    });
    if (isSelf) createEvent(isRunning ? 'ZV_tavrel_Endshift' : 'ZV_tavrel_Startshift');
    if (hasWaiting && isConnected) void syncPendingLogs();
    try {
      const isFirstCapture = await takeFirstCapture();
      await openCamera({ shiftId, siteId, isMarkingOthers: !isSelf, isFirstCapture });
    } finally {
      isOpening.current = false;
      setIsCameraOpen(false);
    }
  }

  return { isCalculatingLogics: isCameraOpen || (isSelf && isSending), onStartEndShiftPress };
}
