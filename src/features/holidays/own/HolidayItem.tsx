/*
 * Draws one holiday as a card with its day, weekday, name and status, under a month heading when
 * the row brings one. HolidayItem lays out the card and hands the record and the three callbacks
 * on to Action, which picks one thing to offer from the application's status. Both look at the
 * first entry of appliedHolidays. Nothing is kept here: a press gives the whole record back to the
 * parent.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useTranslate } from '@/languages';
import type { HolidayRecord } from '@/store/types';
import { Button } from '@/ui/kit/buttons/Button';
import { TextButton } from '@/ui/kit/buttons/TextButton';
import { texts } from '@/ui/kit/page/texts';
import { colors, size } from '@/ui/theme';
import { getDateText, getDayMonthString, getStatus } from '../holidayTexts';
import type { HolidayRow } from './tabs';

/**
 * Gets the whole record, as cancelling needs the id, the dates and the application together.
 */
type Act = (holiday: HolidayRecord) => void;

interface HolidayItemProps extends HolidayRow {
  onApply: Act;
  onCancel: Act;
  onView: Act;
}

export function HolidayItem({ holiday, monthName, ...acts }: HolidayItemProps) {
  // The empty defaults let a holiday without weekday or application through. A weekday "Friday" is
  // cut to "fri" and shown as "Fri" by the capitalize style.
  const { startDate, dayOfHoliday = '', holidayName, appliedHolidays: [application] = [] } = holiday;
  // Stays undefined without an application or for a status that getStatus doesn't list, and then
  // the card has no status line.
  const status = application && getStatus[application.status];
  return (
    <>
      {!!monthName && <Text style={[texts.heading, styles.month]}>{monthName}</Text>}
      <View style={styles.card}>
        <View style={styles.day}>
          <Text style={texts.title}>{getDateText(startDate)}</Text>
          <Text style={[texts.small, styles.words]}>{dayOfHoliday.slice(0, 3).toLowerCase()}</Text>
        </View>
        <View style={styles.texts}>
          <Text style={[texts.label, styles.words]}>{holidayName}</Text>
          {status && <Text style={[texts.small, { color: status.color }]}>{status.text}</Text>}
        </View>
        <Action holiday={holiday} {...acts} />
      </View>
    </>
  );
}

/** What can be done with the holiday, by the status of its application. */
function Action({ holiday, onApply, onCancel, onView }: Omit<HolidayItemProps, 'monthName'>) {
  const translate = useTranslate();
  const [application] = holiday.appliedHolidays ?? [];
  // Several cards can show the same word, so the label for screen readers adds the holiday's name
  // to it.
  const link = (text: string, act: Act) => (
    <TextButton text={text} accessibilityLabel={`${text} ${holiday.holidayName}`} onPress={() => act(holiday)} />
  );
  // A missing application or a status without a case leaves the switch and goes on to the holiday
  // type below.
  switch (application?.status) {
    case 'APPLIED':
      return link(translate('fendra_app.team_page.leave_approval.cancel'), onCancel);
    // Both statuses read "Declined" in getStatus, so they share one link.
    case 'GRANTED':
    case 'REJECTED':
      return link(translate('fendra_app.optional_holiday.view'), onView);
    case 'AVAILED':
      return (
        <Text style={[texts.small, styles.approved]}>
          {application.createdOn && `${translate('fendra_app.optional_holiday.applied_on')}\n${getDayMonthString(application.createdOn)}`}
        </Text>
      );
  }
  // Comes after the switch, so an application keeps its own action whatever the type is. Public
  // and regional holidays without one offer nothing.
  if (holiday.holidayType !== 'OPTIONAL') return null;
  return <Button title={translate('fendra_app.leaves.applyforleave.apply')} onPress={() => onApply(holiday)} buttonWrapper={styles.apply} titleStyles={styles.applyText} />;
}

const styles = StyleSheet.create({
  month: { marginHorizontal: size[16], marginTop: size[16] },
  // A long button goes below the name.
  card: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: size[12],
    marginHorizontal: size[16],
    marginTop: size[12],
    padding: size[12],
    borderRadius: size[12],
    backgroundColor: colors.white,
    boxShadow: '0 1px 6px rgba(5, 15, 36, 0.12)',
  },
  day: { alignItems: 'center', width: size[48], paddingRight: size[12], borderRightWidth: 1, borderRightColor: colors.borderColor },
  texts: { flexGrow: 1, flexShrink: 1, flexBasis: size[80], gap: size[2] },
  words: { textTransform: 'capitalize' },
  approved: { textAlign: 'right' },
  apply: { minHeight: 44, justifyContent: 'center', paddingVertical: size[8], paddingHorizontal: size[16] },
  applyText: { fontSize: size[14] },
});
