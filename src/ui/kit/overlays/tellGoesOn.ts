import { setKeyTranslate } from '@/languages';
import { dialogs } from '@/platform/dialogs';

/** For whoever turns away from something that is under way: it doesn't end with that. */
export const tellGoesOn = () => dialogs.toast(setKeyTranslate('messages.goes_on'));
