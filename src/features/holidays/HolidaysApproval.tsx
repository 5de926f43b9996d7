/*
 * Lists optional holiday requests for a manager, who can open, approve or reject them. One
 * requests object holds status, filter and rows, and both the filter panel and the decisions work
 * from it. Approving acts at once, while rejecting first asks for a comment and is sent from that
 * sheet. Tabs and filter change what is listed by calling show with the status wanted.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import {
  CommentSheet,
  RequestFilterBar,
  RequestList,
  RequestSlider,
  RequestTabs,
  useCardHandlers,
  useDecision,
  useListed,
  useRequests,
  type RequestStatus,
} from '@/features/approvals';
import { useTranslate } from '@/languages';
import { TeamHeader } from '@/ui/kit/header/TeamHeader';
import { ActivityLoader } from '@/ui/kit/loaders/ActivityLoader';
import { Page } from '@/ui/kit/page/Page';
import { icons } from '@/ui/pictures';
import { size } from '@/ui/theme';
import { createApprovalEvent } from './approvals/createApprovalEvent';
import { getDateTextFilter, isInForce, removeFilterFromListing, selectedIds } from './approvals/filter';
import { FilterComp } from './approvals/FilterComp';
import { HolidayPendingItem } from './approvals/HolidayPendingItem';
import { OptionalHolidayBS } from './approvals/OptionalHolidayBS';
import { holidayRequests } from './approvals/service';
import type { HolidayApprovalRecord } from './approvals/types';
import { useFilter } from './approvals/useFilter';

/** Where a manager decides who takes an optional holiday. */
export default function HolidaysApproval() {
  const translate = useTranslate();
  const requests = useRequests(holidayRequests);
  const { status, filter, show, list } = requests;
  // Its opening value is the key of the filter panel below, so a new value mounts the panel afresh
  // and drops whatever state it held.
  const panel = useFilter(status, filter);
  // The opened request drives the slider, which shows while there is one.
  const [opened, open] = useListed(list.rows);
  const { isApproving, rejected, askForComment, approve, reject } = useDecision(requests);
  // Calling open without a request is what closes the slider.
  const close = () => open();
  useEffect(() => createApprovalEvent('viewed'), []);
  // Shared by the cards and the slider, so both record the event and treat locked requests alike.
  const onApprove = (request: HolidayApprovalRecord) => {
    createApprovalEvent('approved');
    // For a locked request the slider is left as it is; otherwise it closes before the approval is
    // sent. From a card there may be nothing open, and closing then changes nothing.
    if (!request.isLocked) close();
    void approve(request);
  };

  const cards = useCardHandlers<HolidayApprovalRecord>({
    onOpen: open,
    onApprove,
    // Nothing is rejected yet: this only opens the comment sheet for the request. A rejection
    // given up there has still recorded this event.
    onReject(request) {
      createApprovalEvent('rejected');
      askForComment(request);
    },
  });
  // Passes no filter, and has the panel forget its own first, so that choices made for one tab
  // don't carry over to the next. The tabs show only while no filter is in force; the calls that
  // do pass a filter keep the current status.
  const openTab = (next: RequestStatus) => {
    createApprovalEvent('viewed', next);
    panel.forget();
    show({ status: next });
  };

  return (
    <Page
      header={
        <TeamHeader
          isBack
          name={translate('fendra_app.optional_holiday.optional_holiday')}
          isLeftIcon={list.rows.length > 0}
          leftIcon={icons.filterIcon}
          leftIconLabel={translate('fendra_app.team_page.leave_approval.filter')}
          onClick={panel.open}
        />
      }
    >
      {filter && isInForce(filter) ? (
        <RequestFilterBar
          dates={getDateTextFilter(filter.selectedDateFilter)}
          sites={selectedIds(filter.sites).length}
          roles={selectedIds(filter.roles).length}
          onRemove={(list) => show({ status, filter: removeFilterFromListing(filter, list) })}
          onOpen={panel.open}
        />
      ) : (
        <RequestTabs
          open={status}
          pendingCount={status === 'PENDING' && list.rows.length > 0 ? `(${list.rows.length})` : ''}
          onPress={openTab}
        />
      )}
      <RequestList
        {...list}
        status={status}
        isFiltered={isInForce(filter)}
        onRefresh={list.onLoad}
        idOf={({ uuid }) => uuid}
        renderItem={({ item }) => <HolidayPendingItem request={item} status={status} {...cards} />}
        contentContainerStyle={styles.list}
      />
      <RequestSlider isOpen={!!opened} applicant={opened?.empData} onClose={close}>
        {opened && (
          <OptionalHolidayBS
            request={opened}
            status={status}
            onClose={close}
            onApprove={() => onApprove(opened)}
            onReject={() => {
              // The slider closes before the sheet is asked for, so the two don't lie over one
              // another. The sheet gets its request from the argument and doesn't depend on the
              // slider's.
              close();
              askForComment(opened);
            }}
          />
        )}
      </RequestSlider>
      <CommentSheet
        isOpen={!!rejected}
        onClose={() => askForComment()}
        onReject={(comment) => {
          // A second event beside the one recorded when the sheet was asked for, so finished
          // rejections can be told from those begun.
          createApprovalEvent('rejectedwithcomments');
          // The result goes back to the sheet, so keep the return when changing this handler.
          return reject(comment);
        }}
      />
      <FilterComp
        key={panel.opening}
        isOpen={panel.isOpen}
        filterData={panel.data}
        onApplyClick={(next) => {
          // The panel closes first and the list is then asked for with the new filter, under the
          // status already open.
          panel.close();
          show({ status, filter: next });
        }}
        onCloseClick={panel.close}
        onRetry={panel.open}
      />
      <ActivityLoader isLoading={isApproving || panel.isLoading} />
    </Page>
  );
}

const styles = StyleSheet.create({
  list: { paddingTop: size[12] },
});
