import { isCancel } from 'axios';
import { setKeyTranslate } from '@/languages';
import { explainFailure } from '../feedback/explainFailure';
import { showAlertMessage } from './showAlertMessage';

/**
 * Says why something failed that a tap has started, where the screen has no place for it. What a sign-out has cut off
 * is none of the next person's business.
 */
export function tellFailure(failure: unknown): void {
  if (isCancel(failure)) return;
  const { title, advice } = explainFailure(failure, setKeyTranslate);
  showAlertMessage(title, advice);
}
