/*
 * Draws one request as a card with the person, the hours, the shift and the site, and two buttons
 * to decide on it. The values are those the log would have after approval, with the stored ones
 * filling the gaps. Opening and deciding are handed to the parent with the whole item. The card
 * reads the store for the status that an approval would give, and is memoised, so a parent should
 * pass the same callbacks from one drawing to the next.
 */
import { memo } from 'react';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { DecisionButtons } from '@/features/approvals';
import { useAppSelector } from '@/store';
import type { ApprovalLogItem } from '@/store/types';
import { texts } from '@/ui/kit/page/texts';
import { icons } from '@/ui/pictures';
import { colors, size } from '@/ui/theme';
import { selectDecisionStatus } from '../decisions/decisionStatus';
import type { NewDecision } from '../decisions/decide';
import { LogFace } from '../LogFace';
import { LogHours } from '../LogHours';
import { getShiftNameWithTime } from '../logTexts';
import { ChangeChips } from './ChangeChips';

export interface ApprovalCardProps {
  item: ApprovalLogItem;
  /**
   * Shows the chips that name what changes.
   */
  showsChanges: boolean;
  onOpen: (item: ApprovalLogItem) => void;
  onDecide: (decision: NewDecision) => void;
}

/** The log as it would be after the change. */
function shownLog({ oldLog, regularisedLog }: ApprovalLogItem) {
  // The shift is taken whole from one side, so that a new name is never shown with the old start
  // and end. A deletion has no regularised side and falls back to the stored log.
  const shift = regularisedLog?.shiftName ? regularisedLog : oldLog;
  // The times fall back one by one, unlike the shift. The || is needed because a missing time is
  // stored as an empty string or 0, which ?? would keep.
  return {
    shift: { shiftName: shift?.shiftName, startTime: shift?.startTime, endTime: shift?.endTime },
    loginTime: regularisedLog?.loginTime || oldLog?.loginTime,
    logoutTime: regularisedLog?.logoutTime || oldLog?.logoutTime,
    elapsedTime: regularisedLog?.elapsedTime || oldLog?.elapsedTime,
  };
}

/** A request in the list. A tap anywhere but on the two buttons opens it. */
export const ApprovalCard = memo(function ApprovalCard({ item, showsChanges, onOpen, onDecide }: ApprovalCardProps) {
  // Without a status there is nothing an approval could set, so the approve button is disabled.
  // Rejecting doesn't depend on it.
  const status = useAppSelector((state) => selectDecisionStatus(state, item));
  const { shift, ...times } = shownLog(item);
  // The pressable fills the card and comes first, so it lies beneath the rest. Texts and pictures
  // ignore touches and let them fall through to it, while the buttons, drawn later, catch their
  // own. Placed last, it would cover the buttons and each tap on them would open the request.
  return (
    <View style={styles.card}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={item.empName}
        onPress={() => onOpen(item)}
        style={({ pressed }) => [StyleSheet.absoluteFill, pressed && styles.pressed]}
      />
      <View style={[styles.passive, styles.row]}>
        <LogFace empId={item.empId} />
        <View style={styles.texts}>
          <Text numberOfLines={2} style={[texts.heading, styles.name]}>
            {item.empName}
          </Text>
          <Text numberOfLines={1} style={texts.detail}>
            {item.defaultRole}
          </Text>
        </View>
        {showsChanges && <ChangeChips item={item} />}
        <Image source={icons.darkGreyForwardArrow} style={styles.arrow} />
      </View>
      <View style={styles.lower}>
        <View style={[styles.passive, styles.hours]}>
          <LogHours {...times} />
        </View>
        <DecisionButtons
          approvePicture={icons.blueRoundTick}
          cannotApprove={!status}
          onApprove={() => status && onDecide({ item, status })}
          onReject={() => onDecide({ item, status: 'REJECTED' })}
        />
      </View>
      <View style={styles.passive}>
        <Text numberOfLines={1} ellipsizeMode="middle" style={texts.detail}>
          {getShiftNameWithTime(shift)}
        </Text>
        <Text numberOfLines={1} style={texts.detail}>
          {item.siteName}
        </Text>
      </View>
    </View>
  );
});

/**
 * The lower row uses box-none, not none: the row itself ignores touches, but its children still
 * get them. With none the buttons would be dead.
 */
const styles = StyleSheet.create({
  card: { gap: size[8], paddingHorizontal: size[16], paddingVertical: size[12] },
  pressed: { backgroundColor: colors.blueFive },
  // Lets taps through to the card, which opens the request.
  passive: { pointerEvents: 'none' },
  row: { flexDirection: 'row', alignItems: 'center', gap: size[12] },
  texts: { flex: 1, gap: size[2] },
  name: { textTransform: 'capitalize' },
  arrow: { width: size[20], height: size[20] },
  lower: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: size[8], pointerEvents: 'box-none' },
  hours: { flexShrink: 1 },
});
