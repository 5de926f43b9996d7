/*
 * Turns the current step into a label key and a handler, then draws a single button whose disabled
 * state canGoOn works out from the same handle, so all three agree.
 */
import { useTranslate, type TranslationKey } from '@/languages';
import { Button } from '@/ui/kit/buttons/Button';
import { goOn } from './sheet';
import { canGoOn } from './shownStep';
import type { SheetHandle } from './useSheet';

/** What the button below a step says and does. */
function actionOf({ step, sheet, change, close, submit, takeBack }: SheetHandle): [TranslationKey, () => void] {
  if (step === 'done') return ['fendra_app.attendance_logs.done', () => close('cross')];
  // Each step but done and form moves on by goOn, so the choice below is for the form alone.
  if (step !== 'form') return ['fendra_app.attendance_logs.continue', () => change(goOn)];
  return sheet.selectedPendingLog
    ? ['fendra_app.attendance_logs.cancel_request', takeBack]
    : ['fendra_app.attendance_logs.submit', submit];
}

export function MainButton({ sheet: handle }: { sheet: SheetHandle }) {
  const { sheet, step, answers, offers } = handle;
  const translate = useTranslate();
  const [key, act] = actionOf(handle);
  return <Button title={translate(key)} disabled={!canGoOn(sheet, step, answers, offers)} onPress={act} />;
}
