/*
 * Views or downloads documents of the folder passed by navigation. A press goes through
 * `downloadFile`, which checks the right and ignores repeats, to `show`, which looks for a copy on
 * the phone and calls `fetch` only if none will do. The result then opens in another app or is
 * named in a popup. Failures along the way end in `downloadFile`, which tells the person if the
 * page is still in front.
 */
import { useNavigation } from '@react-navigation/native';
import { useContext, useEffect, useRef, useState } from 'react';
import { useTranslate, type TranslationKey } from '@/languages';
import { warn } from '@/platform/warn';
import { findSaved, openFile, saveFile, type SavedFile } from '@/services/downloads';
import { createEvent } from '@/services/events';
import { useParams } from '@/services/navigation';
import { DeviceContext, session } from '@/session';
import { useAppSelector } from '@/store';
import { selectEmployeeId, selectOrgId, useRight } from '@/store/selectors';
import { showAlertMessage } from '@/ui/kit/overlays/showAlertMessage';
import { baseNameOf } from '../folders';
import { getDownloadLink, markAsViewed } from '../service';
import type { EmployeeDocument, PopupData } from '../types';

/** To view a document, or to keep it on the phone. */
export type Mode = 'V' | 'D';

const events = { V: 'ZV_profile_my_documents_view', D: 'ZV_profile_my_documents_download' };

/**
 * Drops everything but letters, digits and underscores, so 'PDF' and '.pdf' both give 'pdf';
 * `requestOf` adds the dot.
 */
const endingOf = ({ documentType = '' }: EmployeeDocument) => documentType.toLowerCase().replace(/\W/g, '');

/** The documents of the opened folder, which can be viewed and saved. */
export function useDocumentCenter() {
  const translate = useTranslate();
  const navigation = useNavigation();
  const { data, uniqueString = '' } = useParams<'DocumentDetail'>();
  const { isConnected } = useContext(DeviceContext);
  const orgId = useAppSelector(selectOrgId);
  const empId = useAppSelector(selectEmployeeId);
  const mayDownload = useRight('EMPLOYEE_DOCUMENT:DOWNLOAD');
  const [loading, setLoading] = useState(false);
  const [popup, setPopup] = useState<PopupData>();
  /** Ids of the documents that are on their way: a slow one holds up no other. */
  const awaited = useRef(new Set<string>());
  useEffect(() => createEvent('ZV_profile_my_documents_all_documents'), []);

  const refuse = (reason: TranslationKey) =>
    showAlertMessage(translate('fendra_app.document_center.error'), translate(reason));

  // Reached only without a usable copy, so files already on the phone open offline and without the
  // spinner. The error thrown here ends in the `catch` of `downloadFile`, like a failed download.
  const fetch = async (document: EmployeeDocument): Promise<SavedFile> => {
    if (!isConnected) throw new Error('There is no network');
    setLoading(true);
    const url = await getDownloadLink({ orgId, empId }, document.documentId);
    return saveFile({ ...requestOf(document), url });
  };
  // `findSaved` and `saveFile` must get the same id, or a saved file wouldn't be found again. The
  // address stays empty for the lookup, as the link is asked for only when a fetch is needed.
  const requestOf = (document: EmployeeDocument) => ({
    url: '',
    // A newer version counts as another file.
    id: `document ${document.documentId} ${document.updatedTimeStamp}`,
    name: baseNameOf(document, uniqueString),
    extension: `.${endingOf(document)}`,
  });

  // Call it only for a file with `isInDownloads`, since the folder's name is put in front without
  // a check.
  const tellPlace = ({ fileName }: SavedFile, desc: TranslationKey) =>
    setPopup({
      title: translate('fendra_app.document_center.success'),
      desc: translate(desc),
      location: `Downloads/${fileName}`,
    });

  const show = async (mode: Mode, document: EmployeeDocument) => {
    const known = await findSaved(requestOf(document));
    // A file that the phone has kept out of the downloads folder can be viewed, but doesn't count as saved.
    const saved = mode === 'V' || known?.isInDownloads ? known : undefined;
    const file = saved ?? (await fetch(document));
    // Logged once the file is at hand, so a failed fetch counts neither as a view nor as a
    // download.
    createEvent(events[mode]);
    // Only a view that had to fetch the file is reported; opening a kept copy isn't. It's awaited
    // before the file opens, so a failure here ends in the error message instead.
    if (mode === 'V' && !saved) await markAsViewed({ orgId, empId }, document.documentId);
    // Fetching may take long. If the person has left the page, the file stays saved, but nothing
    // opens over what they're doing now.
    if (!navigation.isFocused()) return;
    const told = `fendra_app.document_center.${saved ? 'file_already_downloaded' : 'document_downloaded_successfully'}` as const;
    // Such a file has no place in the downloads folder to name, so it's opened even in mode 'D'.
    if (!file.isInDownloads) return openFile(file);
    if (mode === 'D') return tellPlace(file, told);
    // Where no app can show the file, the person learns where it lies.
    await openFile(file).catch(() => tellPlace(file, told));
  };

  const downloadFile = async (mode: Mode, document: EmployeeDocument) => {
    // Viewing needs this right too, since either mode may store a file on the phone.
    if (!mayDownload) return refuse('fendra_app.document_center.no_download_permission');
    // A ref rather than state, so a second quick press sees the id at once, without waiting for a
    // redraw. No `await` may come between this check and the `add`, or both presses could pass.
    if (awaited.current.has(document.documentId)) return;
    awaited.current.add(document.documentId);
    try {
      await session.during(show(mode, document));
    } catch (error) {
      warn('A document could not be fetched', error);
      if (navigation.isFocused()) refuse('fendra_app.document_center.download_error_message');
    } finally {
      // Runs after success and failure alike; an id left behind would block that document for as
      // long as the page lives.
      awaited.current.delete(document.documentId);
      // Stays true while others are awaited: with 1 still pending and 2 finished, one id remains
      // and the spinner stays.
      setLoading(awaited.current.size > 0);
    }
  };

  return { data, loading, popup, closePopup: () => setPopup(undefined), downloadFile };
}
