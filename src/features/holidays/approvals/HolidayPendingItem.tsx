/*
 * Draws one request of the approvals list as a card and works out which decision it carries. The
 * list's status and the request's own dates settle that together, as a request that has been
 * decided can still stand under PENDING.
 */
import { memo } from 'react';
import { StyleSheet, Text } from 'react-native';
import { RequestCard, type Decision } from '@/features/approvals';
import { useToday } from '@/services/dates/useToday';
import { texts } from '@/ui/kit/page/texts';
import { colors } from '@/ui/theme';
import { getAppliedDayText, getAppliedOnDate, getApprovedRejString, getDayText } from '../holidayTexts';
import { HolidaysLeft } from './HolidaysLeft';
import type { HolidayApprovalRecord } from './types';

/** Missing while the request waits. Under "Approved" and "Rejected" every request is decided. */
export function decisionOf({ approvedOn, rejectedOn, createdOn }: HolidayApprovalRecord, status: string): Decision | undefined {
  if (status === 'PENDING' && !approvedOn && !rejectedOn) return undefined;
  // Under PENDING the dates tell: with rejectedOn set it counts as rejected, even if approvedOn is
  // set too. Under the other statuses the status alone tells.
  const isRejected = status === 'REJECTED' || (status === 'PENDING' && !!rejectedOn);
  // createdOn fills in for a decision date that the record lacks.
  return { isRejected, when: getApprovedRejString((isRejected ? rejectedOn : approvedOn) ?? createdOn) };
}

interface HolidayPendingItemProps extends Record<'onOpen' | 'onApprove' | 'onReject', (request: HolidayApprovalRecord) => void> {
  request: HolidayApprovalRecord;
  status: string;
}

/**
 * memo skips renders while the props are unchanged, which works only if the owner passes the same
 * handlers each time; useToday still renders the card when the day changes.
 */
export const HolidayPendingItem = memo(function HolidayPendingItem({ request, status, onOpen, onApprove, onReject }: HolidayPendingItemProps) {
  const { empData, createdOn, holidayDate, holidayName, remainingHolidays } = request;
  // Follows the list, not the decision: a request just decided under PENDING keeps its full
  // colour.
  const isFaint = status !== 'PENDING';
  useToday(); // "Today" becomes "Yesterday" at midnight
  return (
    <RequestCard
      applicant={empData}
      decision={decisionOf(request, status)}
      isFaint={isFaint}
      header={<Text style={texts.small}>{getAppliedDayText(createdOn)}</Text>}
      detail={<HolidaysLeft count={remainingHolidays} />}
      onOpen={() => onOpen(request)}
      onApprove={() => onApprove(request)}
      onReject={() => onReject(request)}
    >
      <Text style={texts.body}>
        <Text style={[texts.heading, isFaint && styles.faint]}>{getAppliedOnDate(holidayDate)}</Text>
        {` | ${getDayText(holidayDate)}`}
      </Text>
      <Text style={texts.body}>{holidayName}</Text>
    </RequestCard>
  );
});

const styles = StyleSheet.create({ faint: { color: colors.text_color_grey } });
