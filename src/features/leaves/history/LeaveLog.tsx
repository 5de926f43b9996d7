/*
 * Draws one row of the history: the leave's name with its status, its dates and number of days,
 * and the reason if it was refused. The row comes ready from historyOf, which has already dropped
 * the entries that must not show. The cancel button only reports the wish through onCancel; asking
 * and sending happen elsewhere.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useTranslate, type TranslationKey } from '@/languages';
import { createEvent } from '@/services/events';
import { readDate } from '@/services/dates';
import { useAppSelector } from '@/store';
import { PictureButton } from '@/ui/kit/buttons/PictureButton';
import { PictureLine } from '@/ui/kit/page/PictureLine';
import { texts } from '@/ui/kit/page/texts';
import { icons } from '@/ui/pictures';
import { colors, font, size } from '@/ui/theme';
import { translateLeaveName } from '../leaveNames';
import type { HistoryRow } from './history';

/**
 * GRANTED reads as declined because historyOf lets such an entry through only when it is marked as
 * rejected. If that filter is loosened, granted leaves would show as declined here. The Record
 * type makes the compiler ask for a text and a colour when a new type is added.
 */
const statuses: Record<HistoryRow['type'], { text: TranslationKey; color: string }> = {
  AVAILED: { text: 'fendra_app.leaves.approved', color: colors.successGreen },
  APPLIED: { text: 'fendra_app.leaves.pending', color: colors.yellow100 },
  GRANTED: { text: 'fendra_app.leaves.declined', color: colors.redSixty },
};

/**
 * Gives undefined for a day that readDate can't read; join then puts an empty text in its place
 * instead of failing.
 */
const dayText = (day: string) => readDate(day)?.format('DD MMM YYYY');

/** One application of the history; one that still waits can be cancelled. */
export function LeaveLog({ row, onCancel }: { row: HistoryRow; onCancel: () => void }) {
  const translate = useTranslate();
  const isTamil = useAppSelector(({ user }) => user.userData.user?.language?.code === 'ta_IN');
  const { type, days, startDate, endDate, rejectReason } = row;
  const name = translateLeaveName(row.name, translate);
  // The end shows only for more than one day. Half a day or one day from 4 January gives "04 Jan
  // 2027"; three days give "04 Jan 2027 - 06 Jan 2027".
  const dates = [startDate, ...(days > 1 ? [endDate] : [])].map(dayText).join(' - ');
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <Text style={[texts.label, styles.name]}>
          {isTamil ? `${name.slice(0, 10)}...` : name}
          <Text style={[styles.status, { color: statuses[type].color }]}>{`  ${translate(statuses[type].text)}`}</Text>
        </Text>
        <Text style={texts.small}>{`${dates} | ${days} ${translate('fendra_app.leaves.days')}`}</Text>
        {type === 'GRANTED' && !!rejectReason && (
          <PictureLine picture={icons.yellowChat} pictureSize={16} text={rejectReason} textStyle={[texts.small, styles.comment]} />
        )}
      </View>
      {type === 'APPLIED' && (
        <PictureButton
          picture={icons.pendingLeave}
          label={translate('fendra_app.leaves.cancel_your_request')}
          onPress={() => {
            // Sends the service's own name, not the translated one, so that the same leave type
            // counts as one in every language.
            createEvent('ZV_tavrel_Cancelleave', { leaveType: row.name });
            onCancel();
          }}
        />
      )}
    </View>
  );
}

/**
 * The text column takes the free width, so a long reason wraps instead of pushing the cancel
 * button out.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: size[12],
    marginHorizontal: size[16],
    paddingVertical: size[12],
    borderBottomWidth: 1,
    borderBottomColor: colors.borderColor,
  },
  texts: { flex: 1, gap: size[4] },
  name: { textTransform: 'capitalize' },
  comment: { fontStyle: 'italic' },
  status: { ...font.interSemiBold, fontSize: size[12] },
});
