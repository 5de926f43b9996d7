/*
 * Gathers what the marking screen shows and does into one object. Site lists, rights, organisation
 * settings and the clock flow into `readChoice`, whose result with the cooldown gives the
 * readiness of the button. The pickers change the choice through the store, so the next render
 * reads it anew. A press on the button checks for a running shift, takes the picture and then
 * moves on to the status screen.
 */
import { useState } from 'react';
import { isLocationRefusal } from '@/platform/location';
import { useReplace } from '@/services/navigation';
import { useAppDispatch, useAppSelector } from '@/store';
import { selectOrgConfig, useRight } from '@/store/selectors';
import type { Site } from '@/store/types';
import { useKeyboardHeight } from '@/ui/kit/overlays/useKeyboardHeight';
import { fromHome, whoPresses } from '../marking/markings';
import { takePicture } from '../marking/takePicture';
import { readChoice, readReadiness, toCaptureChoice } from './choice';
import { openMap } from '../shared/openMap';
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
  const held = useAppSelector(selectLists);
  const { isRoleUpdateEnabled = false } = useAppSelector(selectOrgConfig);
  // Roles are emptied here, before `readChoice`, so that neither the choice nor the screen sees
  // them while the setting is off or absent.
  const lists = isRoleUpdateEnabled ? held : { ...held, roleArray: [] };
  const hasTavrelSelfPermission = useRight('MARK_ATTENDANCE:SELF');
  const milliseconds = useCooldown();
  const keyboardOpen = useKeyboardHeight() > 0;
  const [openSheet, setDisplayState] = useState<OpenSheet>('DEFAULT');
  // `trouble` is held back from the spread below because it is merged with the missing roster
  // there.
  const { isLoading, trouble, ...loading } = useSiteLists();
  const isAutoTimeEnabled = useIsAutoTimeEnabled(isLoading);
  const staysHere = useWayToShift(hasTavrelSelfPermission);
  useEachMinute();

  const choice = readChoice(lists, { mayMarkOneself: hasTavrelSelfPermission, isAutoTimeEnabled });

  // A loading trouble goes before a missing roster, and the roster isn't judged while loading.
  // Loading also hides whichever sheet is open, but `openSheet` keeps it, so it shows again
  // afterwards.
  return {
    ...lists,
    ...loading,
    choice,
    trouble: trouble ?? (choice.site?.lacksRoster && !isLoading ? ('noRoster' as const) : undefined),
    readiness: readReadiness(choice, milliseconds, isLocationRefusal(trouble) ? trouble : undefined),
    displayState: isLoading ? ('LOADING' as const) : openSheet,
    setDisplayState,
    keyboardOpen,

    /** Fails when a site can't be chosen for lack of a position; the picker then stays open. */
    async updateSiteShiftArray(kind: 'SITE' | 'SHIFT', id: string, foundSite?: Site) {
      // The site is awaited, so a rejection skips the closing below; a shift is chosen without
      // waiting.
      if (kind === 'SITE') await dispatch(chooseSite(id, foundSite));
      else dispatch(chooseShift(id));
      setDisplayState('DEFAULT');
    },

    updateRoleArray(roleId?: string) {
      dispatch(chooseRole(roleId));
      setDisplayState('DEFAULT');
    },

    async onVerifyFaceClick() {
      const chosen = toCaptureChoice(choice); // as it was pressed: the lists may come anew meanwhile
      // False means that a shift runs and the screen is already being replaced, so no camera may
      // open.
      if (!(await staysHere())) return;
      const marking = await takePicture({ meaning: 'start', ...whoPresses(), chosen, terms: fromHome });
      // Without a marking the person stays on this screen, unless the repeated check finds a
      // running shift and leads away.
      if (marking) replace('TavrelStatusScreen', { attendanceData: marking });
      else await staysHere(); // a shift may have been heard of under the camera
    },

    goToSitePress: openMap,
  };
}
