import { setLocaleString } from '@/languages';
import { dialogs } from '@/platform/dialogs';
import { session } from '@/session';

/** Says something that can only be taken note of, and that goes with the session. The caller has translated it. */
export function showAlertMessage(title = '', message = ''): void {
  const stopListening = session.listen({
    onEnded() {
      close();
      stopListening();
    },
  });
  const close = dialogs.alert(title, message, [{ text: setLocaleString('fendra_app.document_center.ok'), onPress: stopListening }]);
}
