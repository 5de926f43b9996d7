/*
 * Shows the two ends of a date range as pressable fields above a calendar. It keeps no state: a
 * press on a field goes out through `onActivate`, a tapped day through `onPick`, and the parent
 * answers with new props.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useTranslate } from '@/languages';
import { readDate, toDay } from '@/services/dates';
import type { Day } from '@/store/types';
import { CustomCalendar } from '@/ui/kit/calendar/CustomCalendar';
import { texts } from '@/ui/kit/page/texts';
import { colors, size } from '@/ui/theme';
import type { ActiveDate } from './filter';

interface DateRangeProps {
  /**
   * An empty text stands for an end that isn't picked yet, and its field then shows the faint
   * placeholder.
   */
  startDate: Day | '';
  endDate: Day | '';
  /**
   * With an empty text here neither field is highlighted.
   */
  active: ActiveDate;
  onActivate: (field: ActiveDate) => void;
  /**
   * Gets the tapped day without the field it is meant for; the parent has to work that out from
   * `active`.
   */
  onPick: (day: Day) => void;
}

export function DateRange({ startDate, endDate, active, onActivate, onPick }: DateRangeProps) {
  const translate = useTranslate();
  // `as const` keeps the keys as the literals 'FROM' and 'TO'. As plain strings they wouldn't fit
  // `onActivate`.
  const fields = [
    ['FROM', translate('fendra_app.team_page.leave_approval.from'), startDate],
    ['TO', translate('fendra_app.team_page.leave_approval.to'), endDate],
  ] as const;
  return (
    <View style={styles.frame}>
      <View style={styles.fields}>
        {fields.map(([key, label, day]) => (
          <Pressable
            key={key}
            accessibilityRole="button"
            accessibilityLabel={label}
            accessibilityValue={{ text: day }}
            aria-selected={active === key}
            onPress={() => onActivate(key)}
            style={[styles.field, active === key && styles.active]}
          >
            <Text style={texts.small}>{label}</Text>
            <Text style={[texts.body, !day && styles.faint]}>{readDate(day)?.format('DD/MM/YYYY') ?? 'DD/MM/YYYY'}</Text>
          </Pressable>
        ))}
      </View>
      <CustomCalendar
        isSelectRange
        selectedDateRange={[startDate, endDate]}
        isUpperCaseMonthName={false}
        onSelect={({ date }) => onPick(toDay(date))}
        calendarContainerStyle={styles.calendar}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { gap: size[12] },
  fields: { flexDirection: 'row', gap: size[12] },
  field: { flex: 1, padding: size[10], borderWidth: 1, borderColor: colors.textBorderColor, borderRadius: size[8] },
  active: { borderColor: colors.primaryBlue, backgroundColor: colors.blueFive },
  faint: { color: colors.neutral60 },
  calendar: { elevation: 0 },
});
