import { setKeyTranslate } from '@/languages';
import { dialogs } from '@/platform/dialogs';

/** Tells somebody who leaves a page that the work they have started goes on. */
export const tellGoesOn = () => dialogs.toast(setKeyTranslate('messages.goes_on'));
