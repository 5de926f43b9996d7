import { setLocaleString } from '@/languages';
import { dialogs } from '@/platform/dialogs';
import { session } from '@/session';

/** Shows a message with one button. It closes when the session ends. The caller has to translate the texts. */
export function showAlertMessage(title = '', message = ''): void {
  const stopListening = session.listen({
    onEnded() {
      close();
      stopListening();
    },
  });
  const close = dialogs.alert(title, message, [{ text: setLocaleString('fendra_app.document_center.ok'), onPress: stopListening }]);
}
