import { setKeyTranslate } from '@/languages';
import { dialogs } from '@/platform/dialogs';
import type { FileAction } from './message';

/**
 * A page can't tell whether its file came. What fetches it brings the code that other screens share: the home page
 * doesn't wait for that.
 */
export function runFileAction(file: FileAction, onDone: () => void): void {
  const finish = (saved?: object) => {
    onDone();
    if (!saved) dialogs.toast(setKeyTranslate('fendra_app.document_center.download_error_message'));
  };
  import('./fetchFile').then(
    ({ fetchFile }) => fetchFile(file, finish),
    () => finish(),
  );
}
