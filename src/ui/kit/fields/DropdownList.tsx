/*
 * Draws the rows of an open dropdown and reports the pressed one with its index. Every row has the
 * same height, which lets the list compute any row's offset without drawing it and so start at the
 * selected one. The start applies only on mounting, which suits an owner that mounts the list at
 * each opening.
 */
import { FlatList, Pressable, StyleSheet, Text, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { colors, font, size } from '@/ui/theme';
import { useListKeys } from './listKeys';
import { panelHeight } from './panelPlace';

export interface Labelled {
  label: string;
}

export interface DropdownListProps<Item extends Labelled> {
  data: readonly Item[];
  /** Items are told apart by their label. */
  selectedLabel?: string;
  onSelect: (item: Item, index: number) => void;
  rowStyle?: StyleProp<ViewStyle>;
  rowTextStyle?: StyleProp<TextStyle>;
}

/**
 * Has to stay the real height of a row, also under `rowStyle`: the offsets given to the list are
 * computed from it.
 */
const rowHeight = 40;

/** Opens scrolled to the selected row. */
export function DropdownList<Item extends Labelled>({
  data,
  selectedLabel,
  onSelect,
  rowStyle,
  rowTextStyle,
}: DropdownListProps<Item>) {
  // The first match counts for scrolling, though every row with that label is marked. No match
  // gives -1, which opens the list at its top.
  const selectedIndex = data.findIndex(({ label }) => label === selectedLabel);
  // The last rows fill the panel: the list draws nothing above the row that it opens at.
  const firstRow = Math.min(selectedIndex, data.length - panelHeight / rowHeight);
  // For a panel five rows high and 20 items, selected row 18 gives min(18, 15) = 15, so rows 15 to
  // 19 show. With fewer items than fit, the number is negative and no start is set.
  return (
    <FlatList
      data={data}
      keyExtractor={(_, index) => String(index)}
      getItemLayout={(_, index) => ({ length: rowHeight, offset: rowHeight * index, index })}
      initialScrollIndex={firstRow > 0 ? firstRow : undefined}
      {...useListKeys()}
      renderItem={({ item, index }) => {
        const isSelected = item.label === selectedLabel;
        return (
          <Pressable
            role="option"
            aria-selected={isSelected}
            onPress={() => onSelect(item, index)}
            style={[styles.row, isSelected && styles.selected, rowStyle]}
          >
            <Text allowFontScaling={false} numberOfLines={1} style={[styles.text, rowTextStyle]}>
              {item.label}
            </Text>
          </Pressable>
        );
      }}
    />
  );
}

const styles = StyleSheet.create({
  row: { height: rowHeight, justifyContent: 'center', paddingHorizontal: size[12] },
  selected: { backgroundColor: colors.blueTen },
  text: { textAlign: 'center', color: colors.navyBlue, ...font.interMed, fontSize: size[14] },
});
