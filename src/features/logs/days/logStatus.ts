import type { ImageSourcePropType } from 'react-native';
import type { TranslationKey } from '@/languages';
import { icons } from '@/ui/pictures';
import { colors } from '@/ui/theme';
import type { LogRow } from '../types';

interface LogStatusStyles {
  backgroundColor: string;
  statusText: TranslationKey;
  leftIcon: ImageSourcePropType;
}

const waiting: LogStatusStyles = {
  backgroundColor: colors.blueFive,
  statusText: 'fendra_app.attendance_logs.pending_for_approval',
  leftIcon: icons.clockYellow,
};

/** The look of what has become of a request, or of the review of a worked day off. */
const styles: Partial<Record<string, LogStatusStyles>> = {
  AWAITING_APPROVAL: waiting,
  PENDING: waiting,
  REJECTED: {
    backgroundColor: colors.redLightBg,
    statusText: 'fendra_app.attendance_logs.rejected_the_logs',
    leftIcon: icons.closeRed,
  },
};

const approved: LogStatusStyles = {
  backgroundColor: colors.greenTen,
  statusText: 'fendra_app.attendance_logs.approved_the_logs',
  leftIcon: icons.greenRoundTick,
};

export const getLogStatusStyles = (status: string) => styles[status] ?? approved;

/** Whether the log of a worked day off waits for its review. It can't be changed then. */
export const isInReview = ({ weekOffReviewDetails: review }: LogRow) =>
  !!review?.isWeekOffReviewLog && review.status === 'PENDING';

/** What the log waits for; undefined for a settled one. */
export function waitingStatus(row: LogRow): string | undefined {
  if (isInReview(row)) return row.weekOffReviewDetails?.status;
  return row.regularisationStatus === 'AWAITING_APPROVAL' ? row.regularisationStatus : undefined;
}
