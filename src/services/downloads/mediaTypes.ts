import { endingOf } from './fileNames';

/** No HTML and no SVG: a browser would run them as the app's own code. */
const mediaTypes = new Map([
  ['pdf', 'application/pdf'],
  ['jpg', 'image/jpeg'],
  ['jpeg', 'image/jpeg'],
  ['png', 'image/png'],
  ['webp', 'image/webp'],
  ['txt', 'text/plain'],
  ['csv', 'text/csv'],
  ['doc', 'application/msword'],
  ['docx', 'application/vnd.openxmlformats-officedocument.wordprocessingml.document'],
  ['xls', 'application/vnd.ms-excel'],
  ['xlsx', 'application/vnd.openxmlformats-officedocument.spreadsheetml.sheet'],
]);
const known = new Set(mediaTypes.values());

/** The media type of an ending, with or without its dot. */
export const mediaTypeOf = (ending = ''): string =>
  mediaTypes.get(ending.toLowerCase().replace('.', '')) ?? 'application/octet-stream';

/** The type that a caller names, if it is a known one, else that of the file's ending. */
export const chooseMediaType = (fileName: string, named = '') => (known.has(named) ? named : mediaTypeOf(endingOf(fileName)));
