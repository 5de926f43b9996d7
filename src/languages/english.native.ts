import messages from './messages/en_IN';
import table from './tables/en_IN';
import { textsByPath, type Texts } from './texts';

export const english: Texts = textsByPath({ ...table, ...messages });

/** A phone has every text from the start. */
export const loadEnglish = async () => undefined;
