/*
 * Asks for leave to read media files, then opens the platform's picker for the listed kinds. A
 * refusal shows an alert and an error is only logged; both end in null, so the caller can't tell
 * them apart from a pick that gave nothing.
 */
import { setKeyTranslate } from '@/languages';
import { documentPicker, type PickedDocument } from '@/platform/documentPicker';
import { permissions } from '@/platform/permissions';
import { warn } from '@/platform/warn';
import { showAlertMessage } from '@/ui/kit/overlays/showAlertMessage';

const kinds = [
  'image/*',
  'text/plain',
  'application/pdf',
  'application/msword',
  'application/vnd.openxmlformats-officedocument.wordprocessingml.document',
];

const checkForReadMediaPermission = () =>
  permissions.request('media', {
    title: setKeyTranslate('fendra_app.leaves.read_files'),
    message: setKeyTranslate('fendra_app.leaves.read_file_permission'),
    buttonNeutral: setKeyTranslate('fendra_app.document_center.ask_me_later'),
    buttonNegative: setKeyTranslate('fendra_app.document_center.cancel'),
    buttonPositive: setKeyTranslate('fendra_app.document_center.ok'),
  });

/** Nothing when the person has changed their mind, or keeps the files closed to the app. */
export async function pickDocument(): Promise<PickedDocument | null> {
  try {
    // The `await` before the pick matters: without it a failed pick would skip the `catch` below
    // and reject in the caller.
    if (await checkForReadMediaPermission()) return await documentPicker.pick(kinds);
    showAlertMessage(setKeyTranslate('fendra_app.document_center.error'), setKeyTranslate('fendra_app.leaves.permission_enable_steps'));
  } catch (error) {
    warn('No document could be picked', error);
  }
  return null;
}
