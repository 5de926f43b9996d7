import { setKeyTranslate } from '@/languages';
import { dialogs } from '@/platform/dialogs';
import { downloadFile, downloadS3PDFFile, mediaTypeOf, type SavedFile } from '@/services/downloads';
import type { FileAction } from './message';

const nameIn = (address: string) => address.split('?')[0]?.split('/').at(-1) || 'cert_doc';

/** Saves a PDF, or shows a file. A page can't tell whether it came. */
export function runFileAction({ action, fileUrl, fileType }: FileAction, onDone: () => void): void {
  const finish = (saved?: SavedFile) => {
    onDone();
    if (!saved) dialogs.toast(setKeyTranslate('fendra_app.document_center.download_error_message'));
  };
  const name = nameIn(fileUrl);
  if (action === 'SHARE_FILE') void downloadFile({ signedUrl: fileUrl, filename: name, fileType: mediaTypeOf(fileType) }, finish);
  else void downloadS3PDFFile({ signedUrl: fileUrl, filename: name.replace(/\.pdf$/i, '') }, finish);
}
