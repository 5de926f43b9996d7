/*
 * Shows one leave request in full, with its details, reason and file, and the applicant's enlarged
 * picture on a press of the face. The decision buttons' props pass through to `RequestSheet`
 * unread. Only the picture's open state is kept here; closing and opening a profile are the
 * parent's work.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Face, RequestSheet, type Decide } from '@/features/approvals';
import { useTranslate } from '@/languages';
import { FullPicture } from '@/ui/kit/overlays/FullPicture';
import { texts } from '@/ui/kit/page/texts';
import { size } from '@/ui/theme';
import { Attachment } from './Attachment';
import { LeaveDetails } from './LeaveDetails';
import { decisionOf, getDateRange, getLeaveCount, getLeaveName } from './requestTexts';
import type { LeaveApprovalRecord } from './types';

interface LeaveSheetProps extends Decide {
  request: LeaveApprovalRecord;
  /**
   * The badge for waiting days appears on this tab only.
   */
  isPendingTab: boolean;
  /** A decision is on its way. */
  isDeciding: boolean;
  /**
   * Closes the sheet itself; the enlarged picture has its own closing below.
   */
  onClose: () => void;
  onOpenProfile: (empId: string) => void;
}

/**
 * `decide` gathers every prop not named here and is spread onto `RequestSheet`. A prop added to
 * the interface has to be named here too, or it ends up there.
 */
export function LeaveSheet({ request, isPendingTab, isDeciding, onClose, onOpenProfile, ...decide }: LeaveSheetProps) {
  const translate = useTranslate();
  const [isPictureOpen, setIsPictureOpen] = useState(false);
  // A request without a count of waiting days is taken as 0, which shows no badge; from 1 on the
  // badge names the number.
  const { empData, pendingFromDays = 0, reason, leaveFile, rejectReason } = request;
  // The kind of leave is a text within the heading's text, so the two run on and wrap as one.
  return (
    <View style={[styles.sheet, isDeciding && styles.busy]}>
      <RequestSheet
        applicant={empData}
        decision={decisionOf(request)}
        comment={rejectReason}
        badge={
          isPendingTab && pendingFromDays > 0
            ? translate('fendra_app.team_page.leave_approval.pending_for_approval', { value: pendingFromDays })
            : undefined
        }
        detail={<LeaveDetails request={request} onOpenProfile={onOpenProfile} />}
        onClose={onClose}
        onPressFace={() => setIsPictureOpen(true)}
        {...decide}
      >
        <Text style={[texts.heading, styles.centred]}>
          {`${getLeaveCount(request)} ${translate('fendra_app.team_page.leave_approval.days')}`}
          <Text style={[texts.body, styles.type]}>{` | ${getLeaveName(request, translate)}`}</Text>
        </Text>
        <Text style={texts.detail}>{getDateRange(request.startDate, request.endDate)}</Text>
        {!!reason && <Text style={[texts.body, styles.centred]}>{reason}</Text>}
        {leaveFile && <Attachment file={leaveFile} />}
      </RequestSheet>
      <FullPicture isOpen={isPictureOpen} label={empData?.nameInLowerCase} onClose={() => setIsPictureOpen(false)}>
        <Face applicant={empData} style={styles.picture} />
      </FullPicture>
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { flex: 1 },
  busy: { opacity: 0.5 },
  picture: { width: size[320], height: size[320], borderRadius: size[12] },
  centred: { textAlign: 'center' },
  type: { textTransform: 'capitalize' },
});
