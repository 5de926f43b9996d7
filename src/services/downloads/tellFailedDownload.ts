import { isCancel } from 'axios';
import { setKeyTranslate } from '@/languages';
import { dialogs } from '@/platform/dialogs';
import { warn } from '@/platform/warn';

/**
 * Says that a file couldn't be downloaded. After a sign-out it stays silent: the next person didn't ask for the file.
 */
export function tellFailedDownload(error: unknown): void {
  if (isCancel(error)) return;
  warn('A file could not be downloaded', error);
  dialogs.toast(setKeyTranslate('fendra_app.document_center.download_error_message'));
}
