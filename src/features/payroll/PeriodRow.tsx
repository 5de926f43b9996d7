/*
 * Puts a title and a hint beside a dropdown of periods, using WordsRow for the layout. The caller
 * holds the choice: onSelect reports it, and it comes back as selected.
 */
import { StyleSheet, Text } from 'react-native';
import { Dropdown } from '@/ui/kit/fields/Dropdown';
import type { Labelled } from '@/ui/kit/fields/DropdownList';
import { texts } from '@/ui/kit/page/texts';
import { size } from '@/ui/theme';
import { WordsRow } from './WordsRow';

interface PeriodRowProps<Period extends Labelled> {
  title: string;
  hint: string;
  periods: readonly Period[];
  /**
   * Its label is the Dropdown's key, so another label mounts the dropdown anew with this default.
   * Two periods with the same label wouldn't do that.
   */
  selected: Period;
  onSelect: (period: Period) => void;
}

/** The month or year that a page shows, to be chosen from a list. */
export const PeriodRow = <Period extends Labelled>({ title, hint, periods, selected, onSelect }: PeriodRowProps<Period>) => (
  <WordsRow
    words={
      <>
        <Text style={texts.heading}>{title}</Text>
        <Text style={texts.small}>{hint}</Text>
      </>
    }
  >
    <Dropdown
      key={selected.label}
      data={periods}
      defaultValue={selected}
      onSelect={onSelect}
      accessibilityLabel={title}
      buttonStyle={styles.choice}
    />
  </WordsRow>
);

const styles = StyleSheet.create({ choice: { width: size[160] } });
