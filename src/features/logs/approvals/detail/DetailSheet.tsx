/*
 * Shows one request in a bottom sheet: the person, the change asked for, its reason and the
 * decision. DetailSheet sets the height and mounts the content only when there is a log. Detail
 * reads from the store what this person may decide and passes it on to RequestPart. The comment
 * lives with the caller, so it isn't lost when the content unmounts.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useTranslate } from '@/languages';
import { readDate } from '@/services/dates';
import { useAppSelector } from '@/store';
import type { ApprovalLogItem } from '@/store/types';
import { BottomSlider } from '@/ui/kit/overlays/BottomSlider';
import { FullPicture } from '@/ui/kit/overlays/FullPicture';
import { RevealingScroll } from '@/ui/kit/page/RevealingScroll';
import { texts } from '@/ui/kit/page/texts';
import { colors, size } from '@/ui/theme';
import { selectApprovalLevel, selectDecisionStatus } from '../decisions/decisionStatus';
import type { NewDecision } from '../decisions/decide';
import { LogFace } from '../LogFace';
import { Person } from './Person';
import { RequestPart } from './RequestPart';

interface DetailSheetProps {
  isOpen: boolean;
  /**
   * May stay set while isOpen is false, so that the sheet still has content as it closes.
   */
  log?: ApprovalLogItem;
  message: string;
  onChangeMessage: (message: string) => void;
  onDecide: (decision: NewDecision) => void;
  onClose: () => void;
}

/** A long site name, two logs side by side or an escalation's comment need a higher sheet. */
function heightFor({ siteName = '', action, escalateComment }: Partial<ApprovalLogItem> = {}) {
  // Counts what needs room. A site name of 35 letters on an update makes two reasons and gives
  // 0.75; an escalation comment on top gives 0.8. That comment alone is enough for 0.75, while a
  // long name alone stays at 0.7, as does a missing log.
  const reasons = [siteName.length > 34, action === 'UPDATE', !!escalateComment].filter(Boolean).length;
  if (reasons === 3) return 0.8;
  return reasons === 2 || escalateComment ? 0.75 : 0.7;
}

/** All of a request, and its decision with a comment. */
export function DetailSheet({ isOpen, log, onClose, ...decision }: DetailSheetProps) {
  // What is left in decision, the message and its two callbacks, goes through Detail to
  // RequestPart without being read on the way.
  return (
    <BottomSlider
      isOpen={isOpen}
      isPotrait
      sliderHeight={heightFor(log)}
      hasFields
      hasOwnScroll
      onClose={onClose}
      outerPress={onClose}
      label={log?.empName}
    >
      {log && <Detail log={log} onClose={onClose} {...decision} />}
    </BottomSlider>
  );
}

type DetailProps = Omit<DetailSheetProps, 'isOpen'> & { log: ApprovalLogItem };

/**
 * Separate from DetailSheet because its hooks need a log: hooks can't be called conditionally, but
 * a component can be left out.
 */
function Detail({ log, onClose, ...decision }: DetailProps) {
  const translate = useTranslate();
  const [showFullProfilePic, setShowFullProfilePic] = useState(false);
  // What approving would mean for this person and this log. It is falsy when they can't approve,
  // and rejecting stays possible then.
  const status = useAppSelector((state) => selectDecisionStatus(state, log));
  // The name of whoever escalated shows only at the second level, and only to someone whose
  // approval is final. With the status 'ESCALATED' the line is left out.
  const isSecondLevel = useAppSelector((state) => selectApprovalLevel(state, log)) === 2;
  const closePicture = () => setShowFullProfilePic(false);
  return (
    <>
      <Person log={log} onClose={onClose} onPressFace={() => setShowFullProfilePic(true)} />
      <RevealingScroll contentContainerStyle={styles.body}>
        <View style={styles.row}>
          <Text style={texts.label}>{readDate(log.date)?.format('DD/MM/YYYY')}</Text>
          <Text style={[texts.label, styles.end]}>
            {log.siteName}
          </Text>
        </View>
        <RequestPart log={log} status={status} {...decision} />
        {log.escalateComment !== '' && <Text style={[texts.body, styles.comment]}>{log.escalateComment}</Text>}
        <View style={styles.row}>
          {isSecondLevel && status === 'APPROVED' && log.escalatedByName !== '' && (
            <Text style={[texts.small, styles.by]}>
              {translate('fendra_app.team_page.regularisation_approvals.approved_by')} {log.escalatedByName}
            </Text>
          )}
          <Text style={[texts.small, styles.end]}>
            {translate('fendra_app.team_page.regularisation_approvals.pending_for')} {log.daysPending}{' '}
            {translate('fendra_app.team_page.regularisation_approvals.days')}
          </Text>
        </View>
      </RevealingScroll>
      <FullPicture isOpen={showFullProfilePic} label={log.empName} onClose={closePicture}>
        <LogFace empId={log.empId} style={styles.picture} />
      </FullPicture>
    </>
  );
}

const styles = StyleSheet.create({
  body: { gap: size[12], paddingVertical: size[12] },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: size[16] },
  end: { flex: 1, textAlign: 'right' },
  by: { flexShrink: 1 },
  comment: { padding: size[10], borderRadius: size[8], backgroundColor: colors.neutralN20, fontStyle: 'italic' },
  picture: { width: size[300], height: size[300], borderRadius: size[12] },
});
