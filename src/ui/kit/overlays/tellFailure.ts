import { isCancel } from 'axios';
import { setKeyTranslate } from '@/languages';
import { explainFailure } from '../feedback/explainFailure';
import { showAlertMessage } from './showAlertMessage';

/**
 * Shows why something failed that a tap has started, where the screen has no place for it. After a sign-out it stays
 * silent: the next person didn't start it.
 */
export function tellFailure(failure: unknown): void {
  if (isCancel(failure)) return;
  const { title, advice } = explainFailure(failure, setKeyTranslate);
  showAlertMessage(title, advice);
}
