/*
 * Picks what an empty list of requests shows. The filter is looked at first, so a filtered list
 * says that nothing was found whatever its tab; without one, the pending tab gets its own text and
 * the two decided tabs share another.
 */
import { useTranslate } from '@/languages';
import { Empty } from '@/ui/kit/page/Empty';
import { icons } from '@/ui/pictures';
import type { RequestStatus } from './types';

export function NoRequests({ status, isFiltered }: { status: RequestStatus; isFiltered: boolean }) {
  const translate = useTranslate();
  if (isFiltered)
    return <Empty picture={icons.resultNotFound} text={translate('fendra_app.team_page.leave_approval.no_results_found')} />;
  return status === 'PENDING' ? (
    <Empty
      picture={icons.checkListFile}
      text={translate('fendra_app.team_page.leave_approval.no_requests_pending_for_approval')}
    />
  ) : (
    <Empty picture={icons.emptyListFile} text={translate('fendra_app.team_page.leave_approval.no_requests_for_approval')} />
  );
}
