/*
 * Shows the employee's own resignation as a card: an invitation to apply when there is none in the
 * way, else the status with its dates. sectionLook turns the state into texts, colours and the
 * action, and this component decides where a press leads. A pending request can be withdrawn
 * through a question, whose step calls the parent and then has it reload. The parent owns the
 * resignation, so the card changes when new props arrive.
 */
import { CommonActions, useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { TextButton } from '@/ui/kit/buttons/TextButton';
import { texts } from '@/ui/kit/page/texts';
import { icons } from '@/ui/pictures';
import { colors, size } from '@/ui/theme';
import { officialStyles } from '../shared/officialStyles';
import { useStep } from '../shared/useStep';
import { WithdrawalQuestion } from '../shared/WithdrawalQuestion';
import { sectionLook, viewOnlyTargets, type SectionState } from './sectionLook';

interface ResignSectionProps extends SectionState {
  /** Only leads to the official details or the form, without buttons of its own. */
  viewOnlyCta?: boolean;
  /**
   * May be left out, in which case the step has nothing to send and simply ends.
   */
  onWithdrawRequest?: () => Promise<void>;
  /** Loads the resignation again. */
  onReload?: () => unknown;
}

/** The own resignation: how it stands, and the way to it. */
export function ResignSection({ viewOnlyCta = false, onWithdrawRequest, onReload, ...state }: ResignSectionProps) {
  const navigation = useNavigation();
  const [isAsking, setIsAsking] = useState(false);
  const isPending = state.status === 'PENDING';
  // Setting state while rendering closes the question before this render is shown. The check on
  // isAsking ends the repeat.
  if (isAsking && !isPending) setIsAsking(false); // else the question would open again over the next request
  const withdrawal = useStep(async () => onWithdrawRequest?.(), {
    async onEnd(isTaken) {
      // Reloads before closing, so the old pending state doesn't show again with its button to
      // withdraw. After a failed try the question stays open for another, unless the reload shows
      // that the request is no longer pending.
      await onReload?.();
      if (isTaken) setIsAsking(false);
    },
  });
  const look = sectionLook(state);
  const open = () => navigation.navigate('SeparationRequest');
  // Dispatches the targets one after another, so their order in the list matters: the last is
  // where the user ends up.
  const lead = () =>
    viewOnlyTargets(state).forEach(({ route, params }) => navigation.dispatch(CommonActions.navigate(route, params)));
  // The arrow marks a card that leads somewhere as a whole. A pending request opens on a press
  // too, but shows its action in that place.
  const hasArrow = look.isFree || viewOnlyCta;
  // The Pressable is the first child and fills the card, so it lies beneath the content and shows
  // its pressed colour behind it. The texts let touches through to it, while the TextButton keeps
  // its own. That separates the two targets: on a pending card the text button asks about
  // withdrawal, and a tap elsewhere opens the request. With neither an arrow nor a pending request
  // the card can't be pressed.
  return (
    <View style={[officialStyles.card, styles.card]}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel="Separation request"
        disabled={!hasArrow && !isPending}
        onPress={viewOnlyCta ? lead : open}
        style={({ pressed }) => [StyleSheet.absoluteFill, styles.ground, pressed && styles.pressed]}
      />
      <View style={styles.titleRow}>
        <View style={[styles.title, styles.passive]}>
          <Image source={icons.terminateRed} style={styles.icon} resizeMode="contain" />
          <View style={styles.texts}>
            <Text accessibilityRole="header" style={texts.heading}>
              Separation request
            </Text>
            {look.isFree && <Text style={officialStyles.notice}>Apply for separation from the organisation</Text>}
          </View>
          {hasArrow && <Image source={icons.forwardArrowIcon} style={styles.arrow} />}
        </View>
        {look.action && !viewOnlyCta && (
          <TextButton text={look.action} textStyle={styles.link} onPress={isPending ? () => setIsAsking(true) : open} />
        )}
      </View>
      {!look.isFree && (
        <View style={[styles.status, styles.passive]}>
          <View style={styles.row}>
            <Text style={texts.detail}>Status</Text>
            <Text style={[officialStyles.bubble, { backgroundColor: look.badge.ground, color: look.badge.color }]}>
              {look.badge.text}
            </Text>
          </View>
          {look.dates.map(([label, date]) => (
            <View key={label} style={styles.row}>
              <Text style={[texts.detail, styles.label]}>{label}</Text>
              <Text style={texts.label}>{date}</Text>
            </View>
          ))}
        </View>
      )}
      <WithdrawalQuestion isOpen={isAsking} withdrawal={withdrawal} onClose={() => setIsAsking(false)} />
    </View>
  );
}

/**
 * `box-none` on the title row lets touches pass the row itself but not its children. With `none`
 * there, the text button would stop working; with neither, the row would cover the Pressable
 * beneath.
 */
const styles = StyleSheet.create({
  card: { gap: size[12], padding: size[16] },
  ground: { borderRadius: size[12] },
  pressed: { backgroundColor: colors.blueFive },
  // Lets taps through to the card, which opens the request.
  passive: { pointerEvents: 'none' },
  titleRow: { flexDirection: 'row', alignItems: 'center', gap: size[12], pointerEvents: 'box-none' },
  icon: { width: size[24], height: size[24] },
  title: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: size[12] },
  texts: { flex: 1, gap: size[2] },
  arrow: { width: size[16], height: size[16] },
  link: { color: colors.hyperlinkBlue },
  status: { gap: size[8] },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: size[12] },
  label: { flex: 1 },
});
