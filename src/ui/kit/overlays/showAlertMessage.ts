import { setLocaleString } from '@/languages';
import { dialogs } from '@/platform/dialogs';

/** Says something that can only be taken note of. The caller has translated it. */
export const showAlertMessage = (title = '', message = '') =>
  dialogs.alert(title, message, [{ text: setLocaleString('fendra_app.document_center.ok') }]);
