import { setKeyTranslate } from '@/languages';
import { explainFailure } from '../feedback/explainFailure';
import { showAlertMessage } from './showAlertMessage';

/** Says why something failed that a tap has started, where the screen has no place for it. */
export function tellFailure(failure: unknown): void {
  const { title, advice } = explainFailure(failure, setKeyTranslate);
  showAlertMessage(title, advice);
}
