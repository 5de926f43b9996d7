import { useMemo, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { CommentSheet, NoRequests, RequestTabs, useCardHandlers } from '@/features/approvals';
import { useTranslate } from '@/languages';
import { useAppSelector } from '@/store';
import { TeamHeader } from '@/ui/kit/header/TeamHeader';
import { LoaderCard } from '@/ui/kit/loaders/LoaderCard';
import { BottomSlider } from '@/ui/kit/overlays/BottomSlider';
import { Page } from '@/ui/kit/page/Page';
import { PagedList } from '@/ui/kit/page/PagedList';
import { texts } from '@/ui/kit/page/texts';
import { icons } from '@/ui/pictures';
import { size } from '@/ui/theme';
import { FilterBar } from './approvals/FilterBar';
import { LeaveCard } from './approvals/LeaveCard';
import { LeaveFilter } from './approvals/LeaveFilter';
import { LeaveSheet } from './approvals/LeaveSheet';
import { dayTitle, getFormattedLeaveList } from './approvals/requestTexts';
import type { LeaveApprovalRecord } from './approvals/types';
import { useApprovalEvents } from './approvals/useApprovalEvents';
import { useDecision } from './approvals/useDecision';
import { useOpenedRequest } from './approvals/useOpenedRequest';
import { useRequests } from './approvals/useRequests';

const placeholders = Array.from({ length: 4 });

/** Where a manager decides the leave requests of the team. */
export default function LeaveApproval() {
  const translate = useTranslate();
  const events = useApprovalEvents();
  const { status, filter, isFiltered, openTab, applyFilter, refresh, list } = useRequests();
  const detail = useOpenedRequest();
  const decision = useDecision(refresh);
  const [isFilterOpen, setIsFilterOpen] = useState(false);
  const pendingCount = useAppSelector(({ leaves }) => leaves.totalPendingLeaveCount);
  const isPendingTab = status === 'PENDING';

  const rows = useMemo(
    () => getFormattedLeaveList(list.rows).flatMap(({ leaveDate, data }) => data.map((request, index) => ({ request, day: index === 0 && leaveDate }))),
    [list.rows],
  );
  const cards = useCardHandlers<LeaveApprovalRecord>({
    onOpen(request) {
      if (isPendingTab) events.ofRequest('clicks_log', request);
      detail.open(request);
    },
    onApprove: (request) => void decision.approve(request, false),
    onReject: decision.reject,
  });
  const openFilter = () => {
    events.filterOpened();
    setIsFilterOpen(true);
  };
  /** One decision at a time: until its answer nothing else can be touched. */
  const ifIdle = (act: () => void) => () => {
    if (!decision.isDeciding) act();
  };

  return (
    <Page
      header={
        <TeamHeader
          isBack
          name={translate('fendra_app.team_page.leave_approval.leave_approvals')}
          isLeftIcon={!isFiltered}
          leftIcon={icons.filterIcon}
          leftIconLabel={translate('fendra_app.team_page.leave_approval.filter')}
          onClick={ifIdle(openFilter)}
        />
      }
    >
      <View style={[styles.body, decision.isDeciding && styles.busy]}>
        {isFiltered ? (
          <FilterBar filter={filter} onChange={applyFilter} onOpen={openFilter} />
        ) : (
          <RequestTabs
            open={status}
            pendingCount={pendingCount > 0 ? ` (${pendingCount})` : ''}
            onPress={(tab) => {
              events.tab(tab);
              openTab(tab);
            }}
          />
        )}
        <PagedList
          {...list}
          rows={rows}
          idOf={({ request }) => request.uuid}
          renderItem={({ item: { request, day } }) => (
            <>
              {day !== false && <Text style={[texts.label, styles.day]}>{day && dayTitle(day)}</Text>}
              <LeaveCard request={request} isPendingTab={isPendingTab} {...cards} />
            </>
          )}
          placeholder={<LoaderCard loaderArray={placeholders} containerStyle={styles.placeholder} barStyle={styles.bar} />}
          empty={<NoRequests status={status} isFiltered={isFiltered} />}
        />
      </View>
      <BottomSlider
        isOpen={detail.isOpen}
        isPotrait
        sliderHeight={0.7}
        onClose={ifIdle(detail.close)}
        outerPress={ifIdle(detail.close)}
        label={detail.request?.empData?.nameInLowerCase}
      >
        {detail.request && (
          <LeaveSheet
            request={detail.request}
            isPendingTab={isPendingTab}
            isDeciding={decision.isDeciding}
            onClose={detail.close}
            onOpenProfile={detail.openProfile}
            onApprove={() => void decision.approve(detail.request!, true)}
            onReject={() => decision.reject(detail.request)}
          />
        )}
      </BottomSlider>
      <CommentSheet
        isOpen={!!decision.rejected}
        onClose={decision.closeComment}
        onReject={(comment) => decision.sendRejection(comment, detail.isOpen)}
      />
      <LeaveFilter
        isOpen={isFilterOpen}
        current={filter}
        status={status}
        onApply={(selection) => {
          events.filterApplied(selection);
          setIsFilterOpen(false);
          applyFilter(selection);
        }}
        onClose={() => setIsFilterOpen(false)}
      />
    </Page>
  );
}

const styles = StyleSheet.create({
  body: { flex: 1 },
  busy: { opacity: 0.5, pointerEvents: 'none' },
  day: { marginHorizontal: size[16], marginVertical: size[8] },
  placeholder: { padding: size[16] },
  bar: { height: size[130] },
});
