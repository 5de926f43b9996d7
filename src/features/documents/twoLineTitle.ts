import type { Translate } from '@/languages';

/** Hindi's text begins the second line with a blank. */
export const twoLineTitle = (translate: Translate) =>
  translate('fendra_app.document_center.my_Documents_nextline').replace(/\n\s+/, '\n');
