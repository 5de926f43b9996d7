/*
 * Draws a wheel of texts that the user turns to choose one. Each scroll event is turned from an
 * offset into a row number; when that row is new, it is marked and its text goes to `onChange`,
 * without waiting for the wheel to stop. Padding above the rows makes offset 0 put the first row
 * in the middle, so row n stands there at n * `itemHeight`.
 */
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import type { NativeScrollEvent, NativeSyntheticEvent, StyleProp, ViewStyle } from 'react-native';
import { colors, font, size } from '@/ui/theme';

interface CustomPickerProps {
  data: readonly string[];
  /** The row selected at first. */
  val?: number;
  height: number;
  /**
   * The unit of every offset here and also the snapping step, so `innerViewStyle` mustn't give the
   * rows another height. It must be above 0, since offsets are divided by it.
   */
  itemHeight: number;
  onChange: (item: string) => void;
  mainViewStyle?: StyleProp<ViewStyle>;
  innerViewStyle?: StyleProp<ViewStyle>;
}

/** How far from the middle, in rows, a row already counts. */
const reach = 0.4;

/** A wheel whose middle row is selected, also while it turns. */
export function CustomPicker({ data, val, height, itemHeight, onChange, mainViewStyle, innerViewStyle }: CustomPickerProps) {
  // Without `val` no row is marked until a scroll event comes near one. Later changes of `val`
  // don't move the mark.
  const [selected, setSelected] = useState(val);
  const wheel = useRef<ScrollView>(null);
  const hasOpened = useRef(false);
  // The space above a row in the middle: a window of 200 with rows of 40 gives 100 - 20 = 80.
  const room = height / 2 - itemHeight / 2;

  // Runs when the content gets its size, since before that there is nothing to scroll. The flag
  // keeps a later change of size, as when `data` grows, from throwing the wheel back to the first
  // choice.
  const openAtFirst = () => {
    if (!hasOpened.current) wheel.current?.scrollTo({ y: (val ?? 0) * itemHeight, animated: false });
    hasOpened.current = true;
  };

  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const position = nativeEvent.contentOffset.y / itemHeight;
    const row = Math.round(position);
    const item = data[row];
    // With rows of 40, offset 130 is position 3.25 and selects row 3; offset 140 is 3.5, too far
    // from either row, and changes nothing. Past the ends there is no item, and the check for the
    // selected row keeps `onChange` to one call per change.
    if (item === undefined || row === selected || Math.abs(position - row) > reach) return;
    setSelected(row);
    onChange(item);
  };

  return (
    <View style={[styles.window, { height }, mainViewStyle]}>
      <ScrollView
        ref={wheel}
        onContentSizeChange={openAtFirst}
        snapToInterval={itemHeight}
        decelerationRate="fast"
        bounces={false}
        overScrollMode="never"
        nestedScrollEnabled
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={follow}
        style={browserSnap.wheel}
        contentContainerStyle={{
          paddingTop: room,
          paddingBottom: Math.round(room / itemHeight) * itemHeight,
          paddingHorizontal: 20,
        }}
      >
        {data.map((text, index) => (
          <Row key={index} text={text} height={itemHeight} isSelected={index === selected} style={innerViewStyle} />
        ))}
      </ScrollView>
    </View>
  );
}

interface RowProps {
  text: string;
  height: number;
  isSelected: boolean;
  style?: StyleProp<ViewStyle>;
}

/**
 * The lines are there for unselected rows too, white on white, so that selecting a row only
 * recolours them and doesn't move its text.
 */
function Row({ text, height, isSelected, style }: RowProps) {
  const line = <View style={[styles.line, isSelected && styles.selectedLine]} />;
  return (
    <View style={[styles.row, browserSnap.row, { height }, style]}>
      {line}
      <Text numberOfLines={1} style={[styles.text, isSelected && styles.selectedText]}>
        {text}
      </Text>
      {line}
    </View>
  );
}

/** A browser knows no `snapToInterval`. */
const browserSnap = {
  wheel: { scrollSnapType: 'y mandatory' } as ViewStyle,
  row: { scrollSnapAlign: 'center' } as ViewStyle,
};

const styles = StyleSheet.create({
  window: { width: '50%', marginTop: 'auto', alignItems: 'center', backgroundColor: colors.white },
  row: { alignItems: 'center', justifyContent: 'space-between' },
  line: { width: 108, height: 1, backgroundColor: colors.white },
  selectedLine: { backgroundColor: colors.blackFive },
  text: { color: colors.blackSixty, ...font.interMed, fontSize: size[12] },
  selectedText: { color: colors.primaryOrange, ...font.interSemiBold, fontSize: size[14] },
});
