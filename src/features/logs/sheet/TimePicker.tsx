/*
 * Shows three columns built from one table and reports each pick alone. The time itself isn't
 * changed here: the owner merges the picked part into it and passes the new time back.
 */
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { readDate } from '@/services/dates';
import { twoDigits } from '@/services/formatters';
import type { UtcText } from '@/store/types';
import { colors, size } from '@/ui/theme';
import { Choices } from '@/ui/kit/fields/Choices';
import { Opened } from '@/ui/kit/page/RevealingScroll';
import { partsOf, type TimeLog } from './times';

/**
 * Both ends are included: 1 to 12 makes 12 entries, and 0 to 59 makes 60.
 */
const countFrom = (first: number, last: number) =>
  Array.from({ length: last - first + 1 }, (_, index) => twoDigits(first + index));

/**
 * The key order is the order of the columns, and the strings must match those of partsOf, or no
 * entry is marked as chosen.
 */
const columns = {
  hours: countFrom(1, 12),
  minutes: countFrom(0, 59),
  meridiem: ['AM', 'PM'],
} satisfies Record<keyof TimeLog, string[]>;

interface TimePickerProps {
  label: string;
  time: UtcText;
  /**
   * Holds just the picked part: minutes 45 on 09:30 leads to 09:45.
   */
  onPick: (picked: Partial<TimeLog>) => void;
  style?: StyleProp<ViewStyle>;
}

/** Hours, minutes and half of the day side by side; each is picked by itself. */
export function TimePicker({ label, time, onPick, style }: TimePickerProps) {
  const current = readDate(time);
  // Without a readable time nothing is marked, but a part can still be picked.
  const parts = current && partsOf(current);
  return (
    <Opened style={[styles.frame, style]}>
      {(Object.keys(columns) as (keyof TimeLog)[]).map((part) => (
        <Choices
          key={part}
          label={label}
          choices={columns[part].map((key) => ({ key, label: key }))}
          chosen={parts?.[part]}
          onSelect={(key) => onPick({ [part]: key })}
          isCentred
          style={styles.column}
        />
      ))}
    </Opened>
  );
}

const styles = StyleSheet.create({
  frame: { flexDirection: 'row', width: size[200], borderWidth: 1, borderColor: colors.borderColor, borderRadius: size[8] },
  column: { flexGrow: 1, flexBasis: 0, maxHeight: size[160], borderWidth: 0 },
});
