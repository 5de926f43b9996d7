import { setKeyTranslate } from '@/languages';
import { dialogs } from '@/platform/dialogs';
import type { FileAction } from './message';

/** Loads the code that fetches files only when it's needed, to keep it out of the home page's first load. */
export function runFileAction(file: FileAction, onDone: () => void): void {
  import('./fetchFile').then(
    ({ fetchFile }) => fetchFile(file, onDone),
    () => {
      onDone();
      dialogs.toast(setKeyTranslate('fendra_app.document_center.download_error_message'));
    },
  );
}
