/*
 * Picks a file by a hidden input that stays in the page until the person chooses or cancels.
 */
import type { DocumentPicker, PickedDocument } from './types';

/**
 * A browser leaves the type empty when it doesn't know it; the general binary type then takes its
 * place.
 */
const describe = (file: File): PickedDocument => ({
  uri: URL.createObjectURL(file),
  name: file.name,
  type: file.type || 'application/octet-stream',
  size: file.size,
});

export const documentPicker: DocumentPicker = {
  pick: (mimeTypes = []) =>
    new Promise((resolve) => {
      const input = document.createElement('input');
      input.type = 'file';
      input.accept = mimeTypes.join(',');
      input.hidden = true;
      // Both events end here. After a cancel there is no file, and the promise gives null.
      const finish = () => {
        input.remove();
        const file = input.files?.[0];
        resolve(file ? describe(file) : null);
      };
      input.onchange = finish;
      input.oncancel = finish;
      document.body.append(input); // Safari forgets an input that isn't in the page.
      input.click();
    }),
};
