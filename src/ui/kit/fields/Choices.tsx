/*
 * Shows a bordered list of texts to choose from, with the chosen one tinted. It keeps no choice of
 * its own: a press hands the key to `onSelect`, and the tint moves once the owner passes that key
 * back as `chosen`. Layout, not mounting, triggers the scroll to the chosen row, because the list
 * can't scroll before it has a size.
 */
import { useRef } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { texts } from '@/ui/kit/page/texts';
import { colors, size } from '@/ui/theme';

export interface Choice<Key extends string = string> {
  key: Key;
  label: string;
}

interface ChoicesProps<Key extends string> {
  choices: readonly Choice<Key>[];
  /**
   * A key that isn't among the choices marks no row and leaves the list at its top.
   */
  chosen?: string;
  onSelect: (key: Key) => void;
  /** Short texts stand in the middle. */
  isCentred?: boolean;
  label: string;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/**
 * Used for the least height of a row, the height of the list and the scroll offset, which have to
 * agree.
 */
const rowHeight = 44;

/** An open list in the form; it scrolls by itself and opens at what is chosen. */
export function Choices<Key extends string>({ choices, chosen, onSelect, isCentred, label, style, textStyle }: ChoicesProps<Key>) {
  const list = useRef<ScrollView>(null);
  const openAtChosen = () => {
    const index = choices.findIndex(({ key }) => key === chosen);
    // Stops one row early, so that the entry before the chosen one shows as well: index 3 scrolls
    // to 2 * 44 = 88. Index 0 and the -1 of no match need no scrolling.
    if (index > 0) list.current?.scrollTo({ y: (index - 1) * rowHeight, animated: false });
  };
  return (
    <ScrollView
      ref={list}
      role={'listbox' as 'list'}
      aria-label={label}
      nestedScrollEnabled
      onLayout={openAtChosen}
      style={[styles.list, style]}
    >
      {choices.map((choice) => {
        const isChosen = choice.key === chosen;
        return (
          <Pressable
            key={choice.key}
            role="option"
            aria-selected={isChosen}
            onPress={() => onSelect(choice.key)}
            style={[styles.row, isChosen && styles.chosen]}
          >
            <Text numberOfLines={2} style={[texts.body, isCentred && styles.centred, textStyle]}>
              {choice.label}
            </Text>
          </Pressable>
        );
      })}
    </ScrollView>
  );
}

/**
 * At 4.5 rows, 198 high, a longer list cuts a row in half, which shows that it goes on.
 */
const styles = StyleSheet.create({
  list: {
    flexGrow: 0,
    maxHeight: 4.5 * rowHeight,
    borderWidth: 1,
    borderColor: colors.borderColor,
    borderRadius: size[8],
    backgroundColor: colors.white,
  },
  row: {
    minHeight: rowHeight,
    justifyContent: 'center',
    paddingHorizontal: size[12],
    borderBottomWidth: 1,
    borderBottomColor: colors.blackFive,
  },
  chosen: { backgroundColor: colors.blueTen },
  centred: { textAlign: 'center' },
});
