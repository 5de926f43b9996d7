/*
 * Draws up to two bars at the bottom of its parent: a failure read from the store, and the latest
 * decision with a button to undo it. The two are independent and can show together, for example
 * when one decision has failed while a newer one still waits to be sent.
 */
import { Image, StyleSheet, Text, View, type ImageSourcePropType } from 'react-native';
import { useTranslate, type TranslationKey } from '@/languages';
import { useErrorOf } from '@/store/selectors';
import { TextButton } from '@/ui/kit/buttons/TextButton';
import { lateStepText } from '@/ui/kit/feedback/explainFailure';
import { icons } from '@/ui/pictures';
import { colors, font, size } from '@/ui/theme';
import type { Status } from './decide';
import type { RemovedLog } from './useDecisions';

/**
 * As a `Record` over `Status` it must name every status, so a new one does not compile until it
 * has a picture and a text.
 */
const told: Record<Status, [ImageSourcePropType, TranslationKey]> = {
  APPROVED: [icons.tickRoundWhite, 'fendra_app.team_page.regularisation_approvals.request_has_been_approved'],
  ESCALATED: [icons.tickRoundWhite, 'fendra_app.team_page.regularisation_approvals.request_send_for_next_level_approval'],
  REJECTED: [icons.crossRoundWhite, 'fendra_app.team_page.regularisation_approvals.request_has_been_rejected'],
};

interface SnackBarProps {
  /**
   * Left out when there is no decision to confirm; the failure can show even then.
   */
  removedLog?: RemovedLog;
  onUndo: () => void;
}

/** Confirms the latest decision, and tells of one that failed. */
export function SnackBar({ removedLog, onUndo }: SnackBarProps) {
  const translate = useTranslate();
  // `clearDecisionError` resets this same key 2000 ms after a failure, so the bar goes away
  // without a press.
  const failure = useErrorOf('logs', 'approveRejectLogs');
  // Without a decision both values are `undefined`, and the check on `text` below leaves the bar
  // out.
  const [picture, text] = removedLog ? told[removedLog.status] : [];
  return (
    <View style={styles.place}>
      {failure && (
        <View role="alert" style={styles.bar}>
          <Image source={icons.crossRoundWhite} style={styles.picture} />
          <Text style={styles.text}>
            {translate(lateStepText(failure) ?? 'fendra_app.team_page.regularisation_approvals.something_went_wrong')}
          </Text>
        </View>
      )}
      {text && (
        <View role="status" style={styles.bar}>
          <Image source={picture} style={styles.picture} />
          <Text style={styles.text}>{translate(text)}</Text>
          <TextButton text={translate('fendra_app.team_page.regularisation_approvals.undo')} onPress={onUndo} textStyle={styles.undo} />
        </View>
      )}
    </View>
  );
}

/**
 * `box-none` lets touches beside and between the bars reach the list behind, while the bars still
 * take their own. The bar has a `minHeight`, not a fixed height, so that a long translation can
 * wrap.
 */
const styles = StyleSheet.create({
  place: { position: 'absolute', left: size[16], right: size[16], bottom: size[16], gap: size[8], pointerEvents: 'box-none' },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: size[12],
    minHeight: size[48],
    paddingHorizontal: size[16],
    paddingVertical: size[10],
    borderRadius: size[12],
    backgroundColor: colors.navyBlue,
  },
  picture: { width: size[20], height: size[20] },
  text: { flex: 1, color: colors.white, ...font.interMed, fontSize: size[14] },
  undo: { color: colors.primaryOrange },
});
