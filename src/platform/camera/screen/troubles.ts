/*
 * Chooses the title, text and buttons of the notice for a trouble. Only a denied camera is
 * special: its first button leads to the settings where they can be opened, and otherwise tries
 * again.
 */
import type { NoticeProps } from '../Notice';
import type { CameraWords } from '../words';
import { openSettings } from './openSettings';
import type { Trouble } from './types';

type Ways = Record<'tryAgain' | 'cancel', () => void>;

export function troubleNotice(trouble: Trouble, words: CameraWords, { tryAgain, cancel }: Ways): NoticeProps {
  const again = { text: words.tryAgain, onPress: tryAgain };
  const back = { text: words.cancel, onPress: cancel };
  // The trouble's name is the key of its texts: 'busy' reads words.busy and words.busyHelp.
  if (trouble !== 'denied') return { title: words[trouble], text: words[`${trouble}Help`], buttons: [again, back] };
  return {
    title: words.camera_access_is_denied,
    text: openSettings ? words.please_provide_camera_access_from_iPhone_settings : words.deniedHelp,
    buttons: [openSettings ? { text: words.settings, onPress: openSettings } : again, back],
  };
}
