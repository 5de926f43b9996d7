/*
 * Draws one leave request as a card for the list, with its length, kind and dates worked out by
 * the helpers in `requestTexts`. Presses go to the parent together with the request.
 */
import { memo } from 'react';
import { StyleSheet, Text } from 'react-native';
import { RequestCard } from '@/features/approvals';
import { useTranslate } from '@/languages';
import { texts } from '@/ui/kit/page/texts';
import { colors } from '@/ui/theme';
import { decisionOf, getDateRange, getLeaveName, getLeaveString } from './requestTexts';
import type { LeaveApprovalRecord } from './types';

interface LeaveCardProps {
  request: LeaveApprovalRecord;
  isPendingTab: boolean;
  /**
   * These take the request as an argument, so a list can give all its cards the same functions. A
   * new function for each card on each drawing would defeat the `memo` below.
   */
  onOpen: (request: LeaveApprovalRecord) => void;
  onApprove: (request: LeaveApprovalRecord) => void;
  onReject: (request: LeaveApprovalRecord) => void;
}

export const LeaveCard = memo(function LeaveCard({ request, isPendingTab, onOpen, onApprove, onReject }: LeaveCardProps) {
  const translate = useTranslate();
  const decision = decisionOf(request);
  // A request that is decided while still on the pending tab keeps its full colour; elsewhere a
  // decided one is greyed.
  const isFaint = !!decision && !isPendingTab;
  return (
    <RequestCard
      applicant={request.empData}
      decision={decision}
      isFaint={isFaint}
      onOpen={() => onOpen(request)}
      onApprove={() => onApprove(request)}
      onReject={() => onReject(request)}
    >
      <Text style={[texts.label, isFaint && styles.faint]}>
        {getLeaveString(request, translate)}
        <Text style={[texts.body, styles.type]}>{` | ${getLeaveName(request, translate)}`}</Text>
      </Text>
      <Text style={texts.detail}>{getDateRange(request.startDate, request.endDate)}</Text>
    </RequestCard>
  );
});

const styles = StyleSheet.create({
  faint: { color: colors.text_color_grey },
  type: { textTransform: 'capitalize' },
});
