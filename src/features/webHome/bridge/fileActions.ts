import { setKeyTranslate } from '@/languages';
import { dialogs } from '@/platform/dialogs';
import type { FileAction } from './message';

/** What fetches a file brings the code that other screens share: the home page doesn't wait for that. */
export function runFileAction(file: FileAction, onDone: () => void): void {
  import('./fetchFile').then(
    ({ fetchFile }) => fetchFile(file, onDone),
    () => {
      onDone();
      dialogs.toast(setKeyTranslate('fendra_app.document_center.download_error_message'));
    },
  );
}
