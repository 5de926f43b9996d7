import type { Translate } from '@/languages';

/** Trims the second line, which begins with a blank in Hindi. */
export const twoLineTitle = (translate: Translate) =>
  translate('fendra_app.document_center.my_Documents_nextline').replace(/\n\s+/, '\n');
