import { memo, useCallback, useMemo, useRef } from 'react';
import { useTranslate } from '@/languages';
import { useAppDispatch } from '@/store';
import type { TeamEmployeeRow } from '@/store/types';
import { Empty } from '@/ui/kit/page/Empty';
import { PagedList } from '@/ui/kit/page/PagedList';
import { usePages } from '@/ui/kit/page/usePages';
import { icons } from '@/ui/pictures';
import type { MembersQuestion } from '../service/members';
import { CallList } from '../shared/CallList';
import { memberId, MemberLoader } from '../shared/memberRows';
import { Separator } from '../shared/Separator';
import { useAnswer } from '../shared/useAnswer';
import { useFocusLoad } from '../shared/useFocusLoad';
import { modeOf } from './modes';

interface EmpListingProps {
  isFacePending: boolean;
  question: MembersQuestion;
  /** The question isn't complete yet. */
  isWaiting: boolean;
  showReportee: boolean;
  /** Clears the filters, which loads the list anew. Pulling the list down does so. */
  onResetFilters?: () => void;
  onScrolled: (isScrolled: boolean) => void;
}

/** In points. Further down than this the header gets a shadow. */
const scrolledFrom = 60;

/** The members, page by page. Drawn again only for another question or answer: it can be thousands long. */
export const EmpListing = memo(function EmpListing(props: EmpListingProps) {
  const { isFacePending, question, isWaiting, showReportee, onResetFilters, onScrolled } = props;
  const translate = useTranslate();
  const dispatch = useAppDispatch();
  const mode = modeOf(isFacePending);
  const { rows, onLoad, onRefresh, onReturn, ...pages } = usePages<TeamEmployeeRow>(async (pageNumber) => {
    const members = await dispatch(mode.getPage(question, pageNumber));
    return { rows: members, hasMore: members.length > 0 };
  });
  const total = useAnswer(mode.count, question);
  const countAgain = useCallback(() => void dispatch(mode.getCount(question)), [dispatch, mode, question]);

  /** The member whose profile was opened last. At the way back the list loads their page again. */
  const opened = useRef<TeamEmployeeRow>(undefined);
  const shown = useRef<MembersQuestion>(undefined);
  const load = useCallback(() => {
    if (isWaiting) return;
    countAgain();
    if (shown.current === question) onReturn(opened.current);
    else onLoad();
    shown.current = question;
  }, [question, isWaiting, countAgain, onReturn, onLoad]);
  useFocusLoad(load);

  const renderItem = useCallback(
    ({ item }: { item: TeamEmployeeRow }) => (
      <CallList
        item={item}
        showReportee={showReportee}
        loadingKey="reporteeCountList"
        onClose={() => (opened.current = item)}
      />
    ),
    [showReportee],
  );
  const known = useMemo(() => new Set(rows.map(memberId)).size, [rows]);
  return (
    <PagedList
      {...pages}
      rows={rows}
      idOf={memberId}
      renderItem={renderItem}
      ItemSeparatorComponent={Separator}
      refreshError={pages.refreshError || total.failure}
      onLoad={load}
      onRefresh={
        onResetFilters ??
        (() => {
          countAgain();
          onRefresh();
        })
      }
      hasMore={pages.hasMore && (total.value ?? Infinity) > known}
      onScroll={({ nativeEvent }) => onScrolled(nativeEvent.contentOffset.y > scrolledFrom)}
      placeholder={<MemberLoader rows={8} />}
      empty={<Empty picture={icons.emptyReportees} text={translate('fendra_app.team_page.my_team_listing.no_data_found')} />}
    />
  );
});
