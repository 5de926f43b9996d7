/*
 * Shows the present log above the proposed one, then the reason, a comment field and the decision
 * buttons. Comparing the two logs decides which lines of the proposal appear. Pressing a button
 * hands the log, the status and the current comment to the caller in one object; nothing is sent
 * or stored here.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import { DecisionButtons } from '@/features/approvals';
import { useTranslate } from '@/languages';
import { useAppSelector } from '@/store';
import { selectOrgConfig } from '@/store/selectors';
import type { ApprovalLog, ApprovalLogItem } from '@/store/types';
import { CommentBox } from '@/ui/kit/fields/CommentBox';
import { texts } from '@/ui/kit/page/texts';
import { icons } from '@/ui/pictures';
import { colors, size } from '@/ui/theme';
import { reasonLabel } from '../../sheet/reasons';
import type { DecisionStatus } from '../decisions/decisionStatus';
import type { NewDecision } from '../decisions/decide';
import { LogHours } from '../LogHours';
import { compareLogs, getShiftNameWithTime } from '../logTexts';

interface RequestPartProps {
  log: ApprovalLogItem;
  message: string;
  onChangeMessage: (message: string) => void;
  /**
   * The status that an approval gets, which can also be an escalation. A falsy one blocks
   * approving but not rejecting, which needs no status from outside.
   */
  status: DecisionStatus;
  onDecide: (decision: NewDecision) => void;
}

/** The log as it is and as it would be, the reason, and the decision. */
export function RequestPart({ log, message, onChangeMessage, status, onDecide }: RequestPartProps) {
  const translate = useTranslate();
  // Either log can be missing. Without the old one the request is for a new log, and without the
  // regularised one it is for a deletion; each gap is filled with a text instead.
  const { oldLog, regularisedLog, regularisationReason: reason } = log;
  // Serves as placeholder and as accessibility label, since the placeholder disappears once
  // something is typed.
  const comments = translate('fendra_app.team_page.regularisation_approvals.add_comments');
  return (
    <View style={styles.card}>
      {oldLog ? (
        <OldLog log={oldLog} />
      ) : (
        <Text style={texts.detail}>{translate('fendra_app.team_page.regularisation_approvals.no_logs_exist')}</Text>
      )}
      <Image source={icons.vectorDownArrow} style={styles.arrow} />
      {regularisedLog ? (
        <ProposedLog oldLog={oldLog} log={regularisedLog} />
      ) : (
        <Text style={texts.title}>{translate('fendra_app.team_page.regularisation_approvals.logs_deleted')}</Text>
      )}
      <Text style={[texts.detail, styles.centred]}>{reason ? reasonLabel(reason, translate) : '--'}</Text>
      <CommentBox
        maxLength={40}
        accessibilityLabel={comments}
        placeholder={comments}
        value={message}
        onChangeText={onChangeMessage}
        style={styles.field}
      />
      <DecisionButtons
        isLarge
        approvePicture={icons.blueRoundTick}
        cannotApprove={!status}
        onApprove={() => status && onDecide({ item: log, status, comment: message })}
        onReject={() => onDecide({ item: log, status: 'REJECTED', comment: message })}
      />
    </View>
  );
}

/**
 * Stays on one line and is shortened in the middle, so the beginning and the end of the shift's
 * text remain readable.
 */
const ShiftLine = ({ log, isFaint }: { log: ApprovalLog; isFaint?: boolean }) => (
  <Text numberOfLines={1} ellipsizeMode="middle" style={[texts.detail, isFaint && styles.faint]}>
    {getShiftNameWithTime(log)}
  </Text>
);

/** Shows only where the organisation lets people change roles. */
function RoleName({ log: { roleId, roleName } }: { log: ApprovalLog }) {
  // Needs the setting and also both the id and the name of the role; with one of them missing
  // nothing is drawn, not even an empty line.
  const { isRoleUpdateEnabled } = useAppSelector(selectOrgConfig);
  return isRoleUpdateEnabled && roleId && roleName ? <Text style={texts.detail}>{roleName}</Text> : null;
}

const OldLog = ({ log }: { log: ApprovalLog }) => (
  <>
    <ShiftLine log={log} />
    <LogHours {...log} />
    <RoleName log={log} />
  </>
);

/** Shows only what differs from the old log. */
function ProposedLog({ oldLog, log }: { oldLog?: ApprovalLog; log: ApprovalLog }) {
  // oldLog may be undefined here, for a new log. If only the times were changed, only the hours
  // appear, in large type, and the shift and role are to be read from the old log above. The shift
  // is faint only when there is no old log to compare with.
  const changes = compareLogs(oldLog, log);
  return (
    <>
      {changes.shift && <ShiftLine log={log} isFaint={!oldLog} />}
      {changes.time && <LogHours {...log} isLarge />}
      {changes.role && <RoleName log={log} />}
    </>
  );
}

const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    gap: size[8],
    margin: size[2],
    padding: size[16],
    borderRadius: size[12],
    backgroundColor: colors.white,
    boxShadow: '0 1px 8px rgba(5, 15, 36, 0.16)',
  },
  arrow: { width: size[20], height: size[20] },
  centred: { textAlign: 'center' },
  field: { alignSelf: 'stretch', height: size[56] },
  faint: { opacity: 0.6 },
});
