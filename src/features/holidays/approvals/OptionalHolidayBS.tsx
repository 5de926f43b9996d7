/*
 * Shows one request in full in a sheet, using the same decisionOf as the card in the list, so both
 * agree on whether it was decided. The handlers for deciding and closing are passed through
 * unchanged with the rest props.
 */
import { StyleSheet, Text } from 'react-native';
import { RequestSheet, type Decide } from '@/features/approvals';
import { texts } from '@/ui/kit/page/texts';
import { getAppliedOnDate, getPendingDayCount } from '../holidayTexts';
import { decisionOf } from './HolidayPendingItem';
import { HolidaysLeft } from './HolidaysLeft';
import type { HolidayApprovalRecord } from './types';

interface OptionalHolidayBSProps extends Decide {
  request: HolidayApprovalRecord;
  status: string;
  onClose: () => void;
}

/** All of a request. An optional holiday is always one day, and says so in English. */
export function OptionalHolidayBS({ request, status, ...acts }: OptionalHolidayBSProps) {
  const { empData, createdOn, holidayDate, holidayName, reason, rejectComment, remainingHolidays } = request;
  // The decision's text may hold a line break for the card; the sheet copies the decision and puts
  // a space in its place. A waiting request has no decision, and undefined is passed on.
  const decision = decisionOf(request, status);
  return (
    <RequestSheet
      applicant={empData}
      decision={decision && { ...decision, when: decision.when.replace('\n', ' ') }}
      comment={rejectComment}
      badge={getPendingDayCount(createdOn)}
      detail={<HolidaysLeft count={remainingHolidays} />}
      {...acts}
    >
      <Text style={[texts.heading, styles.centred]}>
        {'1 day'}
        <Text style={texts.body}>{` | ${holidayName ?? ''}`}</Text>
      </Text>
      <Text style={texts.detail}>{getAppliedOnDate(holidayDate)}</Text>
      {!!reason && <Text style={[texts.body, styles.centred]}>{reason}</Text>}
    </RequestSheet>
  );
}

const styles = StyleSheet.create({ centred: { textAlign: 'center' } });
