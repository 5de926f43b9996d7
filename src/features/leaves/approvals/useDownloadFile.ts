/*
 * Fetches the document attached to a leave request and opens it. A tap first gets a signed address
 * from the server, then looks for a copy saved earlier, and downloads the file if there is none.
 * Failures on the way end in an alert, so the returned function doesn't reject because of them.
 * The hook also counts the running downloads for a loading sign.
 */
import { useRef, useState } from 'react';
import { setKeyTranslate } from '@/languages';
import { config } from '@/platform/config';
import { warn } from '@/platform/warn';
import { findSaved, openFile, saveFile, type SavedFile } from '@/services/downloads';
import { send } from '@/services/requests';
import { session } from '@/session';
import { showAlertMessage } from '@/ui/kit/overlays/showAlertMessage';
import type { LeaveFile } from './types';

/** In ms. A second tap within this time doesn't count. */
const gateTime = 1500;

/**
 * Trades the stored path of a file for an address from which it can be loaded. An answer without
 * one is treated as a failure, so no download starts with an empty address.
 */
async function getLeaveFileDownloadLink({ fileUrl, fileName }: LeaveFile): Promise<string> {
  const url = `${config.BASE_PLATFORM_URL}/pre-signed-url`;
  const body = { filePath: fileUrl, fileName };
  const { data } = await send<{ preSignedUrl?: string } | undefined>({ method: 'POST', url, body, hasClient: true });
  if (!data?.preSignedUrl) throw new Error('The answer holds no address');
  return data.preSignedUrl;
}

async function downloadLeaveFile(file: LeaveFile) {
  // The id is the stored path, not the signed address: the address is asked for anew on each call,
  // so it wouldn't serve to find the earlier copy again.
  const request = { url: await getLeaveFileDownloadLink(file), name: file.fileName, id: file.fileUrl, replacesOlder: true };
  return (await findSaved(request)) ?? saveFile(request);
}

/** Names the folder of a file that no app can show. It's saved all the same. */
function tellPlace({ fileName }: SavedFile) {
  const place = `${setKeyTranslate('fendra_app.document_center.goto')} ${fileName}`;
  const text = setKeyTranslate('fendra_app.document_center.document_downloaded_successfully');
  showAlertMessage(setKeyTranslate('fendra_app.document_center.success'), `${text}\n${place}`);
}

/** Saves the document of a request, and shows it. */
export function useDownloadFile() {
  const [running, setRunning] = useState(0);
  const lastTap = useRef(0);

  async function downloadFileUrl(file: LeaveFile): Promise<void> {
    // With a tap at 0 ms, one at 1000 ms is dropped and one at 1500 ms counts. A dropped tap
    // doesn't move the start of the gate, so quick tapping can't keep it shut.
    if (Date.now() - lastTap.current < gateTime) return;
    lastTap.current = Date.now();
    // A count and not a flag, because a download may outlast the gate and a second one can start
    // beside it. The loading sign stays until both are done.
    setRunning((count) => count + 1);
    try {
      const saved = await session.during(downloadLeaveFile(file));
      // A file that was saved to the downloads but can't be opened is still a success, and its
      // place is told. Otherwise the error goes on to the outer catch and ends in the alert.
      await openFile(saved).catch((error: Error) => {
        if (!saved.isInDownloads) throw error;
        tellPlace(saved);
      });
    } catch (error) {
      warn('A document could not be downloaded', error);
      showAlertMessage(setKeyTranslate('fendra_app.document_center.error'), setKeyTranslate('fendra_app.document_center.download_error_message'));
    }
    // Reached after success and failure alike, since the catch above doesn't throw again.
    setRunning((count) => count - 1);
  }
  return { downloadFileUrl, fileLoader: running > 0 };
}
