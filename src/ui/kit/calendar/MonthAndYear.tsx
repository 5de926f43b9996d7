/*
 * Shows a month and a year side by side, each between a back and a forward arrow. Nothing is
 * stored here: an arrow carries the complete month it leads to and hands it to onChange, and the
 * labels change once the caller passes a new `shown`. The month's arrows roll over the turn of the
 * year, so December 2026 leads on to month 1 of 2027, while the year's arrows keep the month.
 */
import { StyleSheet, Text, View, type ImageSourcePropType } from 'react-native';
import { dayjs } from '@/services/dates';
import { icons } from '@/ui/pictures';
import { colors, font, size } from '@/ui/theme';
import { PictureButton } from '../buttons/PictureButton';
import { getNextMonth, getPreviousMonth, type Month } from './grid';

interface MonthAndYearProps {
  shown: Month;
  onChange: (next: Month) => void;
  /** Lets the person step beyond this month and this year. */
  isFutureOpen: boolean;
  /**
   * Read only to decide where the forward arrows stop while the future is closed.
   */
  today: Month;
}

/**
 * Months count from 1 here but from 0 in Date, hence the minus one: month 3 of 2027 becomes new
 * Date(2027, 2, 1), the first of March.
 */
const nameOf = ({ month, year }: Month) => dayjs(new Date(year, month - 1, 1)).format('MMMM YYYY');

/** Steps through the months and the years, each by its own arrows. */
export function MonthAndYear({ shown, onChange, isFutureOpen, today }: MonthAndYearProps) {
  const { month, year } = shown;
  const isThisYear = year === today.year;
  // `isLast` both swaps the forward picture and disables that arrow; going back has no limit. Only
  // the month's part gets a style, which lets it take the width that the year leaves over.
  const stepper = (label: string, back: Month, next: Month, isLast: boolean, style?: object) => (
    <View style={[styles.stepper, style]}>
      <Arrow to={back} picture={icons.previousArrow} onChange={onChange} />
      <Text accessibilityLiveRegion="polite" numberOfLines={1} style={styles.label}>
        {label}
      </Text>
      <Arrow to={next} picture={isLast ? icons.nextArrowInactive : icons.nextArrow} isDisabled={isLast} onChange={onChange} />
    </View>
  );
  return (
    <View style={styles.row}>
      {stepper(
        dayjs(new Date(year, month - 1, 1)).format('MMMM'),
        getPreviousMonth(month, year),
        getNextMonth(month, year),
        !isFutureOpen && isThisYear && month === today.month,
        styles.month,
      )}
      <View style={styles.divider} />
      {stepper(String(year), { month, year: year - 1 }, { month, year: year + 1 }, !isFutureOpen && isThisYear)}
    </View>
  );
}

interface ArrowProps {
  /**
   * Also supplies the button's label, which therefore names the destination and not a direction.
   */
  to: Month;
  picture: ImageSourcePropType;
  isDisabled?: boolean;
  onChange: (next: Month) => void;
}

const Arrow = ({ to, picture, isDisabled = false, onChange }: ArrowProps) => (
  <PictureButton
    picture={picture}
    label={nameOf(to)}
    disabled={isDisabled}
    onPress={() => onChange(to)}
    style={styles.target}
    pictureSize={20}
  />
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', marginBottom: size[8] },
  stepper: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  month: { flex: 1 },
  divider: { width: 1, height: size[20], backgroundColor: colors.borderInactiveColor },
  target: { padding: size[8] },
  label: { flexShrink: 1, color: colors.blackEleven, ...font.interSemiBold, fontSize: size[14] },
});
