/*
 * Passes a page's file on to the download that fits its action, under a name taken from its
 * address.
 */
import { downloadFile, downloadS3PDFFile, mediaTypeOf } from '@/services/downloads';
import type { FileAction } from './message';

const nameIn = (address: string) => address.split('?')[0]?.split('/').at(-1) || 'cert_doc';

/** Saves a PDF, or shows a file. */
export function fetchFile({ action, fileUrl, fileType }: FileAction, onDone: () => void): void {
  const name = nameIn(fileUrl);
  if (action === 'SHARE_FILE') void downloadFile({ signedUrl: fileUrl, filename: name, fileType: mediaTypeOf(fileType) }, onDone);
  else void downloadS3PDFFile({ signedUrl: fileUrl, filename: name.replace(/\.pdf$/i, '') }, onDone);
}
