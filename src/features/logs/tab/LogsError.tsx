/*
 * Shows a notice with a retry button, its words looked up by the failure in a table of known
 * causes. Any other failure gets the title 500 and a general text.
 */
import { useTranslate, type TranslationKey } from '@/languages';
import { lateAnswer } from '@/platform/inTime';
import { networkError } from '@/ui/kit/feedback/explainFailure';
import { RetryText } from '@/ui/kit/feedback/RetryText';
import { Notice } from '@/ui/kit/page/Notice';
import { icons } from '@/ui/pictures';

interface LogsErrorProps {
  /** The failure as the slice has it. */
  failure: unknown;
  onRetry: () => void;
}

/**
 * Partial makes a lookup possibly undefined, which obliges LogsError to keep its fallback texts.
 */
const causes: Partial<Record<string, Record<'title' | 'text', TranslationKey>>> = {
  [networkError]: {
    title: 'fendra_app.select_shift.network_error',
    text: 'fendra_app.select_shift.you_are_not_connected_to_internet',
  },
  [lateAnswer]: { title: 'fendra_app.splash.internet_slow', text: 'fendra_app.issue_internet.please_try_again' },
};

/** Stands in for a tab whose logs couldn't be loaded. */
export function LogsError({ failure, onRetry }: LogsErrorProps) {
  const translate = useTranslate();
  // The failure is of unknown type, so it is made a string to serve as a key. It matches only if
  // it equals one of the two constants exactly.
  const cause = causes[String(failure)];
  return (
    <Notice
      isFailure
      picture={icons.errorIcon}
      title={cause ? translate(cause.title) : '500'}
      text={translate(cause?.text ?? 'fendra_app.attendance_logs.oops_page_not_found')}
    >
      <RetryText text={translate('fendra_app.issue_internet.try_again')} onPress={onRetry} />
    </Notice>
  );
}
