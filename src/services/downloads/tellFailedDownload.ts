import { isCancel } from 'axios';
import { setKeyTranslate } from '@/languages';
import { dialogs } from '@/platform/dialogs';

/**
 * Says that a file couldn't be downloaded. After a sign-out it stays silent: the next person didn't ask for the file.
 */
export function tellFailedDownload(error: unknown): void {
  if (isCancel(error)) return;
  console.warn('A file could not be downloaded', (error as Error).message);
  dialogs.toast(setKeyTranslate('fendra_app.document_center.download_error_message'));
}
