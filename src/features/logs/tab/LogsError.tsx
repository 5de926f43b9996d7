import { useTranslate } from '@/languages';
import { RetryText } from '@/ui/kit/feedback/RetryText';
import { Notice } from '@/ui/kit/page/Notice';
import { icons } from '@/ui/pictures';

/** Stands in for a tab whose logs couldn't be loaded. */
export function LogsError({ isOffline, onRetry }: { isOffline: boolean; onRetry: () => void }) {
  const translate = useTranslate();
  const [title, text] = isOffline
    ? [translate('fendra_app.select_shift.network_error'), translate('fendra_app.select_shift.you_are_not_connected_to_internet')]
    : ['500', translate('fendra_app.attendance_logs.oops_page_not_found')];
  return (
    <Notice isFailure picture={icons.errorIcon} title={title} text={text}>
      <RetryText text={translate('fendra_app.issue_internet.try_again')} onPress={onRetry} />
    </Notice>
  );
}
