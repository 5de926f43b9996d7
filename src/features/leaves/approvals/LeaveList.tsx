/*
 * Flattens the groups of requests by day into one list of rows, in which the first row of a group
 * carries its day as a title. Scrolling, loading and further pages are left to `RequestList`,
 * which gets the remaining props untouched.
 */
import { useMemo, type ComponentProps } from 'react';
import { StyleSheet, Text } from 'react-native';
import { RequestList, type RequestStatus } from '@/features/approvals';
import { useToday } from '@/services/dates/useToday';
import type { FurtherPages, LoadProps } from '@/ui/kit/page/loads';
import { texts } from '@/ui/kit/page/texts';
import { size } from '@/ui/theme';
import { LeaveCard } from './LeaveCard';
import { dayTitle, getFormattedLeaveList } from './requestTexts';
import type { LeaveApprovalRecord } from './types';

interface LeaveListProps extends LoadProps, FurtherPages {
  rows: readonly LeaveApprovalRecord[];
  status: RequestStatus;
  isFiltered: boolean;
  /**
   * What all cards share; the request and the tab are added for each row.
   */
  cards: Omit<ComponentProps<typeof LeaveCard>, 'request' | 'isPendingTab'>;
}

/** The requests under the day on which each was made. */
export function LeaveList({ rows, cards, ...list }: LeaveListProps) {
  // Two requests on one day and one on the next give the days [first, false, second]. False means
  // no title. The result is kept until `rows` changes.
  const shown = useMemo(
    () => getFormattedLeaveList(rows).flatMap(({ leaveDate, data }) => data.map((request, index) => ({ request, day: index === 0 && leaveDate }))),
    [rows],
  );
  return (
    <RequestList
      {...list}
      rows={shown}
      extraData={useToday()}
      idOf={({ request }) => request.uuid}
      renderItem={({ item: { request, day } }) => (
        <>
          {day !== false && <Text style={[texts.label, styles.day]}>{day && dayTitle(day)}</Text>}
          <LeaveCard request={request} isPendingTab={list.status === 'PENDING'} {...cards} />
        </>
      )}
    />
  );
}

const styles = StyleSheet.create({
  day: { marginHorizontal: size[16], marginVertical: size[8] },
});
