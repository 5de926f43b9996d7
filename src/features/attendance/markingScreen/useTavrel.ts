import { useRef, useState } from 'react';
import { useReplace } from '@/services/navigation';
import { useAppDispatch, useAppSelector } from '@/store';
import { useRight } from '@/store/selectors';
import type { Site } from '@/store/types';
import { useKeyboardHeight } from '@/ui/kit/overlays/useKeyboardHeight';
import { openCamera, takeFirstCapture, useCapture } from '../marking/camera';
import type { ChosenForCapture, StatusScreenParams } from '../marking/types';
import { markShift } from '../runningShift/markShift';
import { readChoice, readReadiness, toCaptureChoice } from './choice';
import { openMap } from '../shared/openMap';
import { isRefusal } from '../shared/troubles';
import { chooseRole, chooseShift, chooseSite, selectLists } from './siteActions';
import { useEachMinute, useIsAutoTimeEnabled } from '../shared/useClock';
import { useCooldown } from './useCooldown';
import { useSiteLists } from './useSiteLists';
import { useWayToShift } from './useWayToShift';

export type OpenSheet = 'DEFAULT' | 'SITE_MODAL' | 'SHIFT_MODAL' | 'ROLE_MODAL';

/** State of the marking screen. */
export function useTavrel() {
  const replace = useReplace();
  const dispatch = useAppDispatch();
  const lists = useAppSelector(selectLists);
  const hasTavrelSelfPermission = useRight('MARK_ATTENDANCE:SELF');
  const milliseconds = useCooldown();
  const keyboardOpen = useKeyboardHeight() > 0;
  const [openSheet, setDisplayState] = useState<OpenSheet>('DEFAULT');
  const { isLoading, trouble, ...loading } = useSiteLists();
  const isAutoTimeEnabled = useIsAutoTimeEnabled(isLoading);
  const staysHere = useWayToShift(hasTavrelSelfPermission);
  useEachMinute();

  const choice = readChoice(lists, { mayMarkOneself: hasTavrelSelfPermission, isAutoTimeEnabled });

  /** What the capture is for: the lists may come anew while the camera is open. */
  const pressed = useRef<ChosenForCapture>(undefined);
  useCapture((event) => {
    const chosen = pressed.current ?? toCaptureChoice(choice);
    // Nothing that keeps the next screen from opening may keep the capture from being stored and sent.
    void markShift(event, chosen, false);
    const params: StatusScreenParams = { attendanceData: JSON.stringify(event), otherData: chosen };
    replace('TavrelStatusScreen', params);
  });

  return {
    ...lists,
    ...loading,
    choice,
    trouble: trouble ?? (choice.site?.lacksRoster && !isLoading ? ('noRoster' as const) : undefined),
    readiness: readReadiness(choice, milliseconds, isRefusal(trouble) ? trouble : undefined),
    displayState: isLoading ? ('LOADING' as const) : openSheet,
    setDisplayState,
    keyboardOpen,

    /** Fails when a site can't be chosen for lack of a position; the picker then stays open. */
    async updateSiteShiftArray(kind: 'SITE' | 'SHIFT', id: string, foundSite?: Site) {
      if (kind === 'SITE') await dispatch(chooseSite(id, foundSite));
      else dispatch(chooseShift(id));
      setDisplayState('DEFAULT');
    },

    updateRoleArray(roleId?: string) {
      dispatch(chooseRole(roleId));
      setDisplayState('DEFAULT');
    },

    async onVerifyFaceClick(siteId: string, shiftId: string) {
      pressed.current = toCaptureChoice(choice);
      if (!(await staysHere())) return;
      const isFirstCapture = await takeFirstCapture();
      await openCamera({ siteId, shiftId, isMarkingOthers: !hasTavrelSelfPermission, isFirstCapture });
    },

    goToSitePress: openMap,
  };
}
