/*
 * Fills in the defaults of the no-internet view, which shows its header unless canGoBack is false.
 */
import { useTranslate } from '@/languages';
import { NoInternetView } from '@/ui/kit/feedback/NoInternetView';

interface NoInternetCompProps {
  canGoBack?: boolean;
  header?: string;
  onRetryPress?: () => void;
}

export function NoInternetComp({ canGoBack = true, header = '', onRetryPress }: NoInternetCompProps) {
  const translate = useTranslate();
  // The empty default is falsy, so it gives way to the translated title.
  const title = header || translate('fendra_app.notification_center.notifications');
  return <NoInternetView showHeader={canGoBack} headerText={title} onRetryPress={onRetryPress ?? null} />;
}
