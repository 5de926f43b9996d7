/*
 * Lists the team's leave requests by status or under a filter, and lets a manager approve or
 * reject them from a card or from the detail sheet. useRequests supplies status, filter and rows,
 * and its show changes them; useDecision is built on the same requests, so cards and sheet share
 * one isDeciding and one rejected request. Approving goes straight to the decision, while
 * rejecting first asks for a comment and passes through CommentSheet.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CommentSheet, RequestFilterBar, RequestSlider, RequestTabs, useCardHandlers, useDecision, useRequests } from '@/features/approvals';
import { useTranslate } from '@/languages';
import { useAppSelector } from '@/store';
import { TeamHeader } from '@/ui/kit/header/TeamHeader';
import { Page } from '@/ui/kit/page/Page';
import { icons } from '@/ui/pictures';
import { checkIsFilterEmpty, noFilter, withoutPart } from './approvals/filter';
import { LeaveFilter } from './approvals/LeaveFilter';
import { LeaveList } from './approvals/LeaveList';
import { LeaveSheet } from './approvals/LeaveSheet';
import { getDateRange } from './approvals/requestTexts';
import { leaveRequests } from './approvals/service';
import type { LeaveApprovalRecord, LeaveFilterSelection } from './approvals/types';
import { useApprovalEvents } from './approvals/useApprovalEvents';
import { useOpenedRequest } from './approvals/useOpenedRequest';

/** Where a manager decides the leave requests of the team. */
export default function LeaveApproval() {
  const translate = useTranslate();
  const events = useApprovalEvents();
  const requests = useRequests(leaveRequests);
  // Without a filter noFilter stands in, so the code below can read its sites, roles and dates
  // without a check.
  const { status, filter = noFilter, show, list } = requests;
  const isFiltered = !checkIsFilterEmpty(filter);
  // Passes the current status along, so a new filter applies within the tab that was open. Calling
  // show with a status alone drops the filter.
  const applyFilter = (selection: LeaveFilterSelection) => show({ status, filter: selection });
  // The opened request is looked up among the list's rows and may be undefined, so the sheet's
  // content is rendered only when it is there.
  const { request: opened, ...detail } = useOpenedRequest(list.rows);
  const decision = useDecision(requests);
  const [isFilterOpen, setIsFilterOpen] = useState(false);
  const pendingCount = useAppSelector(({ leaves }) => leaves.totalPendingLeaveCount);
  const isPendingTab = status === 'PENDING';

  // The event name tells where the approval came from: "approve_request" is a card,
  // "detailed_approve_request" the sheet. It is reported before the decision starts, whatever
  // comes of it.
  const approve = (request: LeaveApprovalRecord, event: string) => {
    events.ofRequest(event, request);
    void decision.approve(request);
  };
  const cards = useCardHandlers<LeaveApprovalRecord>({
    onOpen(request) {
      // Opening a request is reported for pending ones only, though a card opens in the other tabs
      // too.
      if (isPendingTab) events.ofRequest('clicks_log', request);
      detail.open(request);
    },
    onApprove: (request) => approve(request, 'approve_request'),
    onReject: decision.askForComment,
  });
  // The header lies outside the body that is blocked during a decision, so its filter button needs
  // this check of its own.
  const openFilter = () => {
    if (decision.isDeciding) return;
    events.filterOpened();
    setIsFilterOpen(true);
  };

  // With a filter on, the filter bar takes the place of the tabs and the header loses its filter
  // button; the bar's onOpen then leads to the same sheet.
  return (
    <Page
      header={
        <TeamHeader
          isBack
          name={translate('fendra_app.team_page.leave_approval.leave_approvals')}
          isLeftIcon={!isFiltered}
          leftIcon={icons.filterIcon}
          leftIconLabel={translate('fendra_app.team_page.leave_approval.filter')}
          onClick={openFilter}
        />
      }
    >
      <View style={[styles.body, decision.isDeciding && styles.busy]}>
        {isFiltered ? (
          <RequestFilterBar
            dates={getDateRange(filter.startDate, filter.endDate)}
            sites={filter.site.length}
            roles={filter.role.length}
            onRemove={(part) => applyFilter({ ...filter, ...withoutPart[part] })}
            onOpen={openFilter}
          />
        ) : (
          <RequestTabs
            open={status}
            pendingCount={pendingCount > 0 ? ` (${pendingCount})` : ''}
            onPress={(tab) => {
              events.tab(tab);
              // A press on the tab already open is reported but does not ask for the list again.
              if (tab !== status) show({ status: tab });
            }}
          />
        )}
        <LeaveList
          {...list}
          status={status}
          isFiltered={isFiltered}
          // Pulling the list down also takes the filter away.
          onRefresh={isFiltered ? () => show({ status }) : list.onRefresh}
          cards={cards}
        />
      </View>
      <RequestSlider isOpen={detail.isOpen} applicant={opened?.empData} onClose={detail.close}>
        {opened && (
          <LeaveSheet
            request={opened}
            isPendingTab={isPendingTab}
            isDeciding={decision.isDeciding}
            onClose={detail.close}
            onOpenProfile={detail.openProfile}
            onApprove={() => approve(opened, 'detailed_approve_request')}
            onReject={() => decision.askForComment(opened)}
          />
        )}
      </RequestSlider>
      <CommentSheet
        isOpen={!!decision.rejected}
        onClose={() => decision.askForComment()}
        onReject={(comment) => {
          // An open detail sheet marks the rejection as made from there. What reject gives is
          // returned to the sheet that holds the comment.
          if (decision.rejected) events.ofRequest(detail.isOpen ? 'detailed_reject_request' : 'reject_request', decision.rejected);
          return decision.reject(comment);
        }}
      />
      <LeaveFilter
        isOpen={isFilterOpen}
        current={filter}
        status={status}
        onApply={(selection) => {
          // An empty selection makes isFiltered false and so brings the tabs back.
          events.filterApplied(selection);
          setIsFilterOpen(false);
          applyFilter(selection);
        }}
        onClose={() => setIsFilterOpen(false)}
      />
    </Page>
  );
}

/**
 * The busy style keeps presses off the tabs and the cards while a decision is running.
 */
const styles = StyleSheet.create({
  body: { flex: 1 },
  busy: { opacity: 0.5, pointerEvents: 'none' },
});
