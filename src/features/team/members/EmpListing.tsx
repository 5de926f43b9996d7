import { memo, useCallback } from 'react';
import { useTranslate } from '@/languages';
import { useAppDispatch, useAppSelector } from '@/store';
import { useErrorOf, useIsLoading } from '@/store/selectors';
import type { TeamEmployeeRow } from '@/store/types';
import { Empty } from '@/ui/kit/page/Empty';
import { PagedList } from '@/ui/kit/page/PagedList';
import { icons } from '@/ui/pictures';
import type { MembersQuestion } from '../service/members';
import { CallList } from '../shared/CallList';
import { hasFurtherPage, memberId, MemberLoader } from '../shared/memberRows';
import { Separator } from '../shared/Separator';
import { loadsOf, useAnswer } from '../shared/useAnswer';
import { useFocusLoad } from '../shared/useFocusLoad';
import { useSitesFirst } from '../shared/useSitesFirst';
import { modeOf } from './modes';

interface EmpListingProps {
  isFacePending: boolean;
  question: MembersQuestion;
  showReportee: boolean;
  /** Pulling the list down takes the filters away, which loads it anew. */
  onResetFilters?: () => void;
  onScrolled: (isScrolled: boolean) => void;
}

/** Further down than this the page's header stands out. */
const scrolledFrom = 60;

const noRows: TeamEmployeeRow[] = [];

/** The members, page by page. Drawn again only for another question or answer: it can be thousands long. */
export const EmpListing = memo(function EmpListing(props: EmpListingProps) {
  const { isFacePending, question, showReportee, onResetFilters, onScrolled } = props;
  const translate = useTranslate();
  const dispatch = useAppDispatch();
  const mode = modeOf(isFacePending);
  const { isWaiting } = useSitesFirst();
  const load = useCallback(
    (key?: 'refresh') => {
      if (isWaiting) return;
      void dispatch(mode.getCount({ ...question, key }));
      void dispatch(mode.getList({ ...question, key }));
    },
    [dispatch, mode, question, isWaiting],
  );
  useFocusLoad(useCallback(() => load(), [load]));

  const total = useAnswer(mode.count, question);
  const members = useAnswer(mode.list, question);
  const rows = members.value ?? noRows;
  const lastPage = useAppSelector(({ team }) => team[mode.page] ?? 1);
  const renderItem = useCallback(
    ({ item }: { item: TeamEmployeeRow }) => (
      <CallList item={item} showReportee={showReportee} loadingKey="reporteeCountList" />
    ),
    [showReportee],
  );
  return (
    <PagedList
      {...loadsOf(members, total)}
      rows={rows}
      idOf={memberId}
      renderItem={renderItem}
      ItemSeparatorComponent={Separator}
      onLoad={load}
      onRefresh={onResetFilters ?? (() => load('refresh'))}
      hasMore={hasFurtherPage(total.value ?? Infinity, rows, lastPage)}
      isLoadingMore={useIsLoading('team', mode.moreKey)}
      moreError={useErrorOf('team', mode.moreKey)}
      onMore={() =>
        void dispatch(mode.getList({ ...question, key: mode.moreKey, pageNumber: lastPage + 1, isLoadMore: true }))
      }
      onScroll={({ nativeEvent }) => onScrolled(nativeEvent.contentOffset.y > scrolledFrom)}
      placeholder={<MemberLoader rows={8} />}
      empty={<Empty picture={icons.emptyReportees} text={translate('fendra_app.team_page.my_team_listing.no_data_found')} />}
    />
  );
});
