/*
 * Lists the logs of a site and shift as one group of radio buttons, with a last entry for adding a
 * new log. The choice lives in the sheet's state: a press sends a change, and the marks are drawn
 * from the state that comes back. Whether a row can be chosen at all is decided by its review
 * status.
 */
import { Image, Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { useTranslate } from '@/languages';
import { twoDigits } from '@/services/formatters';
import { texts } from '@/ui/kit/page/texts';
import { icons } from '@/ui/pictures';
import { colors, font, size } from '@/ui/theme';
import { isInReview, waitingStatus } from '../days/logStatus';
import { LogTimes } from '../days/LogTimes';
import { WaitingBadge } from '../days/WaitingBadge';
import type { LogRow } from '../types';
import { Radio } from './Radio';
import { selectLogForEdit, selectNewLog } from './sheet';
import type { SheetHandle } from './useSheet';

/** The logs of one site and shift: one is chosen to be changed, or a new one to be added. */
export function LogList({ sheet: { sheet, offers, change } }: { sheet: SheetHandle }) {
  const translate = useTranslate();
  // The chosen id marks a log's card, and a flag of its own marks the entry for a new log, which
  // has no id to compare.
  const { editLogsData: logs, showAddNewLog, selectedLogId } = sheet;
  // Choosing a log also passes on whether it has a waiting status and which roles are offered now,
  // so the change to the state needs nothing beyond its arguments.
  return (
    <ScrollView role="radiogroup" style={styles.fill} contentContainerStyle={styles.content}>
      <Text style={[texts.label, styles.count]}>
        {`${twoDigits(logs.length)} ${translate('fendra_app.attendance_logs.logs_are_available')}`}
      </Text>
      <Text style={texts.detail}>{translate('fendra_app.attendance_logs.please_select_a_log_to_edit_or_add_a_new_log')}</Text>
      {logs.map((row) => (
        <LogCard
          key={row._id}
          row={row}
          isChosen={row._id === selectedLogId}
          onPress={() => change(selectLogForEdit(row, waitingStatus(row) !== undefined, offers.activeRoles))}
        />
      ))}
      <Pressable role="radio" aria-checked={showAddNewLog} onPress={() => change(selectNewLog)} style={[styles.card, styles.add]}>
        <Image source={icons.plusOrange} style={styles.icon} />
        <Text style={styles.addText}>{translate('fendra_app.attendance_logs.add_new_log')}</Text>
        <Radio isChosen={showAddNewLog} />
      </Pressable>
    </ScrollView>
  );
}

function LogCard({ row, isChosen, onPress }: { row: LogRow; isChosen: boolean; onPress: () => void }) {
  // A row in review can't be pressed and shows no radio button. One that has a waiting status but
  // isn't in review can still be chosen.
  const isFixed = isInReview(row);
  return (
    <Pressable role="radio" aria-checked={isChosen} disabled={isFixed} onPress={onPress} style={styles.card}>
      <View style={styles.fill}>
        <WaitingBadge row={row} style={styles.band} />
        <LogTimes loginTime={row.loginTime} logoutTime={row.logoutTime} duration={row.duration} />
      </View>
      {!isFixed && <Radio isChosen={isChosen} />}
    </Pressable>
  );
}

/**
 * The entry for a new log lays its style over the card's: the border turns dashed and orange,
 * while width, radius and padding stay the card's.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { gap: size[12] },
  count: { padding: size[12], borderRadius: size[8], backgroundColor: colors.blueFive },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: size[12],
    padding: size[12],
    borderWidth: 1,
    borderColor: colors.borderColor,
    borderRadius: size[8],
  },
  band: { alignSelf: 'stretch', marginBottom: size[8] },
  add: { borderStyle: 'dashed', borderColor: colors.primaryOrange },
  addText: { flex: 1, color: colors.primaryOrange, ...font.interSemiBold, fontSize: size[14] },
  icon: { width: size[20], height: size[20] },
});
