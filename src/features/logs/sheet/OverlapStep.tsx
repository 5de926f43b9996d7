/*
 * Shows two cards, one for the stored logs and one for the refused log, of which exactly one is
 * open. Both sides edit the same form fields of the sheet, so opening a side means loading its
 * values into the sheet, not just unfolding a card. Presses go through switchSides, which turns
 * the sheet around with openNewLog or openPreviousLogs, and the new sheet then decides which card
 * draws its body.
 */
import type { ReactNode } from 'react';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { useTranslate } from '@/languages';
import { PictureLine } from '@/ui/kit/page/PictureLine';
import { RevealingScroll } from '@/ui/kit/page/RevealingScroll';
import { texts } from '@/ui/kit/page/texts';
import { icons } from '@/ui/pictures';
import { colors, size } from '@/ui/theme';
import { PreviousLogs } from './PreviousLogs';
import { ResendForm } from './ResendForm';
import { openNewLog, openPreviousLogs } from './overlap';
import type { SheetHandle } from './useSheet';

/** The refused log and the logs that overlap it. Either side can be opened and corrected. */
export function OverlapStep({ sheet: handle }: { sheet: SheetHandle }) {
  const { sheet, change, answers, siteNameOf, clearErrors } = handle;
  const translate = useTranslate();
  const { previousLogs, isBusy } = answers;
  // A single log is loaded into the form as its card opens, so it needs no list. None or several
  // go to PreviousLogs, and previousLogs[0] is read only when this is true.
  const isSingle = previousLogs.length === 1;

  // Serves both headers, because the cards are open in turn: pressing the open one folds it and
  // opens the other.
  const switchSides = () => {
    // While a request runs the form must keep the values that were sent, so the press is dropped.
    if (isBusy) return;
    clearErrors();
    // openNewLog restores the refused request from sheet.refused; openPreviousLogs fills the form
    // from a single log or empties it for several.
    change(sheet.expandPrevLog ? openNewLog : openPreviousLogs(previousLogs));
  };
  return (
    <RevealingScroll>
      <Card
        title={translate('fendra_app.attendance_logs.previous_log')}
        siteName={isSingle ? siteNameOf(previousLogs[0].siteId) : undefined}
        warning={translate('fendra_app.attendance_logs.logs_already_exist')}
        isOpen={sheet.expandPrevLog}
        onPress={switchSides}
      >
        {isSingle ? (
          <ResendForm sheet={handle} title={translate('fendra_app.attendance_logs.update')} />
        ) : (
          <PreviousLogs sheet={handle} />
        )}
      </Card>
      <Card
        title={translate('fendra_app.attendance_logs.new_log')}
        siteName={siteNameOf(sheet.refused?.newLog.siteId)}
        isOpen={!sheet.expandPrevLog}
        onPress={switchSides}
      >
        <ResendForm sheet={handle} title={translate('fendra_app.attendance_logs.send_for_Approval')} />
      </Card>
    </RevealingScroll>
  );
}

interface CardProps {
  title: string;
  siteName?: string;
  warning?: string;
  /**
   * The body is mounted only while this is true, so two forms never show the same sheet fields at
   * once.
   */
  isOpen: boolean;
  onPress: () => void;
  children: ReactNode;
}

const Card = ({ title, siteName, warning, isOpen, onPress, children }: CardProps) => (
  <View style={styles.card}>
    <Pressable accessibilityRole="button" aria-expanded={isOpen} onPress={onPress} style={styles.header}>
      <View style={styles.fill}>
        <Text style={texts.heading}>{title}</Text>
        {!!siteName && <Text style={texts.small}>{siteName}</Text>}
      </View>
      {warning && (
        <PictureLine
          numberOfLines={2}
          picture={icons.warningRedRound}
          pictureSize={16}
          text={warning}
          textStyle={[texts.small, styles.warningText]}
          style={styles.warning}
        />
      )}
      <Image source={isOpen ? icons.triangleUpArrowBlue : icons.triangleDownArrowBlue} style={styles.icon} />
    </Pressable>
    {isOpen && <View style={styles.body}>{children}</View>}
  </View>
);

const styles = StyleSheet.create({
  fill: { flex: 1 },
  card: { marginBottom: size[12], borderWidth: 1, borderColor: colors.borderColor, borderRadius: size[8] },
  header: { flexDirection: 'row', alignItems: 'center', gap: size[8], minHeight: size[56], padding: size[12] },
  warning: { flexShrink: 1 },
  warningText: { color: colors.redSixty },
  icon: { width: size[16], height: size[16] },
  body: { padding: size[12], borderTopWidth: 1, borderTopColor: colors.borderColor },
});
