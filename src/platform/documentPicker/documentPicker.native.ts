/*
 * Opens the phone's document picker and turns its first asset into the app's own record. A
 * cancelled pick has no asset and gives null.
 */
import { getDocumentAsync } from 'expo-document-picker';
import type { DocumentPicker } from './types';

export const documentPicker: DocumentPicker = {
  async pick(mimeTypes = ['*/*']) {
    const { assets } = await getDocumentAsync({ type: [...mimeTypes] });
    const document = assets?.[0];
    if (!document) return null;
    const { uri, name, mimeType: type = 'application/octet-stream', size = 0 } = document;
    return { uri, name, type, size };
  },
};
