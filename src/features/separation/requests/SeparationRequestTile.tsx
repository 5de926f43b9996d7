/*
 * Draws one person of the manager's separation lists, with name, status chip, dates and, for an
 * approved or terminated exit, the buttons below. The tile keeps no state of its own: it derives
 * what it shows from the item and hands taps to its callbacks. Only the revoke button talks to the
 * service, and it reports the change afterwards so that lists listening for it load again.
 */
import { useState } from 'react';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { tellChanged } from '@/services/changes';
import { convertDate } from '@/services/dates/convertDate';
import { useAppSelector } from '@/store';
import { selectOrgId } from '@/store/selectors';
import type { SeparatingEmployee } from '@/store/types';
import { texts } from '@/ui/kit/page/texts';
import { icons } from '@/ui/pictures';
import { colors, font, size } from '@/ui/theme';
import { canRevoke, filedClearance, nameOf } from '../rules';
import { revokeResignation } from '../service';
import { officialStyles } from '../shared/officialStyles';
import { useStep } from '../shared/useStep';
import { WithdrawalQuestion } from '../shared/WithdrawalQuestion';

/**
 * A status without an entry here, such as PENDING, gives undefined, and the tile then shows no
 * chip. Partial makes the compiler insist on that check.
 */
const chips: Partial<Record<string, { text: string; ground: string; color: string }>> = {
  APPROVED: { text: 'Approved', ground: colors.greenApproved, color: colors.darkGreen },
  REJECTED: { text: 'Rejected', ground: colors.lightRed, color: colors.redText },
  WITHDRAWN: { text: 'Withdrawn', ground: colors.lightRed, color: colors.primaryOrange },
  TERMINATED: { text: 'Terminated', ground: colors.orangeTen, color: colors.primaryOrange },
};

/**
 * Joining date and contract end are left out when empty, but the last line is text in either case,
 * so filter keeps it. A TERMINATED person with just a joining date gets two lines: "Joining Date -
 * …" and "Date of termination - …". The lines also serve as React keys, which the different labels
 * keep unique.
 */
const datesOf = ({ joiningDate, contractEndDate, terminationDate, resignationInitiatedOn, resignationStatus }: SeparatingEmployee) =>
  [
    joiningDate && `Joining Date - ${convertDate(joiningDate)}`,
    contractEndDate && `Contract End - ${convertDate(contractEndDate)}`,
    resignationStatus === 'TERMINATED'
      ? `Date of termination - ${convertDate(terminationDate)}`
      : `Date of application - ${convertDate(resignationInitiatedOn)}`,
  ].filter(Boolean);

interface SeparationRequestTileProps {
  item: SeparatingEmployee;
  onPress: () => void;
  /**
   * Can be reached only for APPROVED and TERMINATED, as no other status shows the clearance
   * button.
   */
  onPressClearanceForm: () => void;
}

/** Somebody who leaves or wanted to. A tap anywhere but on its buttons opens the request. */
export function SeparationRequestTile({ item, onPress, onPressClearanceForm }: SeparationRequestTileProps) {
  const { defaultRoleName, employeeId, resignationStatus } = item;
  const name = nameOf(item);
  const chip = chips[resignationStatus];
  // Both statuses have a clearance form, but canRevoke accepts APPROVED alone, and only up to the
  // last working day. Otherwise an empty View takes the place of the revoke button, so that
  // space-between still pushes the clearance button to the right.
  const isLeaving = resignationStatus === 'APPROVED' || resignationStatus === 'TERMINATED';
  // The first Pressable fills the tile and lies beneath the content, instead of wrapping it. So
  // the two buttons are its siblings and not nested in it, and a tap on one of them doesn't open
  // the request as well.
  return (
    <View style={styles.tile}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={name}
        onPress={onPress}
        style={({ pressed }) => [StyleSheet.absoluteFill, pressed && styles.pressed]}
      />
      <View style={[styles.person, styles.passive]}>
        <Image source={icons.userPlaceholderGreyRound} style={styles.face} />
        <View style={styles.texts}>
          <View style={styles.nameRow}>
            <Text numberOfLines={2} style={[texts.heading, styles.text]}>
              {name}
            </Text>
            {chip && <Text style={[officialStyles.bubble, { backgroundColor: chip.ground, color: chip.color }]}>{chip.text}</Text>}
          </View>
          {!!defaultRoleName && <Text style={texts.detail}>{defaultRoleName}</Text>}
          <Text style={texts.detail}>EP.No {employeeId || 'N/A'}</Text>
        </View>
      </View>
      <View style={styles.passive}>
        {datesOf(item).map((line) => (
          <Text key={line} style={texts.small}>
            {line}
          </Text>
        ))}
      </View>
      {isLeaving && (
        <View style={styles.actions}>
          {canRevoke(item) ? <RevokeButton empId={item.uuid} /> : <View />}
          <ClearanceButton isFiled={!!filedClearance(item)} onPress={onPressClearanceForm} />
        </View>
      )}
    </View>
  );
}

/**
 * A filed form changes the label and the colours only; onPress is the same for viewing and
 * editing.
 */
const ClearanceButton = ({ isFiled, onPress }: { isFiled: boolean; onPress: () => void }) => (
  <Pressable
    accessibilityRole="button"
    onPress={onPress}
    style={({ pressed }) => [styles.button, isFiled && styles.view, pressed && styles.dimmed]}
  >
    <Text style={[styles.buttonText, isFiled ? styles.viewText : styles.editText]}>{isFiled ? 'View' : 'Edit'} Clearance Form</Text>
  </Pressable>
);

/** Takes an accepted resignation back, once the manager has confirmed it. */
function RevokeButton({ empId }: { empId: string }) {
  const orgId = useAppSelector(selectOrgId) ?? '';
  const [isAsking, setIsAsking] = useState(false);
  // Tapping "Withdraw" sends nothing. It opens the question, which is given this step to run.
  const withdrawal = useStep(() => revokeResignation(orgId, empId), {
    // Takes no account of the step's result: the question closes and the change is reported either
    // way.
    onEnd() {
      setIsAsking(false);
      // useSeparationRequests listens for 'separations' and loads its lists again, so the tile
      // doesn't have to move itself to another tab.
      tellChanged('separations', 'team');
    },
  });
  return (
    <>
      <Pressable accessibilityRole="button" onPress={() => setIsAsking(true)} style={({ pressed }) => [styles.button, pressed && styles.dimmed]}>
        <Text style={[styles.buttonText, styles.revokeText]}>Withdraw</Text>
      </Pressable>
      <WithdrawalQuestion isOpen={isAsking} withdrawal={withdrawal} onClose={() => setIsAsking(false)} />
    </>
  );
}

/**
 * The actions row is box-none: the gap between its buttons lets taps fall through to the tile's
 * Pressable, while the buttons still catch their own. With 'none' they couldn't be pressed at all.
 */
const styles = StyleSheet.create({
  tile: { gap: size[12], padding: size[16] },
  pressed: { backgroundColor: colors.blueFive },
  // Lets taps through to the card, which opens the request.
  passive: { pointerEvents: 'none' },
  person: { flexDirection: 'row', gap: size[12] },
  face: { width: size[44], height: size[44] },
  texts: { flex: 1, gap: size[2] },
  nameRow: { flexDirection: 'row', alignItems: 'flex-start', gap: size[8] },
  text: { flex: 1 },
  actions: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: size[12], pointerEvents: 'box-none' },
  button: {
    justifyContent: 'center',
    minHeight: 44,
    paddingHorizontal: size[16],
    borderWidth: 1,
    borderColor: colors.greyEighty,
    borderRadius: size[8],
    backgroundColor: colors.white,
  },
  dimmed: { opacity: 0.75 },
  view: { borderColor: colors.hyperLinkBlueLight },
  buttonText: { ...font.interSemiBold, fontSize: size[14] },
  editText: { color: colors.primaryBlue },
  viewText: { color: colors.darkBluishGrey },
  revokeText: { color: colors.primaryBlueSolid },
});
