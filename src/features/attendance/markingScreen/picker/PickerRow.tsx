/*
 * Draws one item of a picker as a radio button, with a tick when it's selected. The row holds no
 * selection of its own: a press hands the item's id to the owner, and the mark changes when the
 * item comes back with another `isSelected`. It redraws by the content of the item, not by its
 * identity.
 */
import { memo } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useTranslate } from '@/languages';
import { Vector } from '@/ui/pictures/vector';
import { colors, font, size } from '@/ui/theme';
import type { PickerItem } from '../../marking/types';
import { shapes } from '../../shared/shapes';
import { idOf } from './pickerItems';

interface PickerRowProps {
  item: PickerItem;
  /**
   * The id comes from `idOf` and may be undefined, so the receiver has to cope with an item that
   * has none.
   */
  onPick(id: string | undefined): void;
}

/**
 * The comparison below looks at `item` alone. A new `onPick` doesn't redraw the row, which goes on
 * calling the one from its last drawing, so that function mustn't rely on values that change
 * between renders. As JSON, a field that is undefined equals one that is absent, while the same
 * fields in another order count as a change.
 */
export const PickerRow = memo(
  function PickerRow({ item, onPick }: PickerRowProps) {
    const { title, address, isSelected, isSuggested } = item;
    const translate = useTranslate();
    // `aria-checked` tells a screen reader what the border and the tick show to the eye. The
    // address is left out when empty, so such a row is lower and has no blank line.
    return (
      <Pressable
        accessibilityRole="radio"
        aria-checked={isSelected}
        onPress={() => onPick(idOf(item))}
        style={[styles.row, isSelected && styles.selectedRow]}
      >
        <View style={styles.texts}>
          <Text style={styles.title}>{title}</Text>
          {!!address && <Text style={styles.address}>{address}</Text>}
          {isSuggested && (
            <Text style={styles.tag}>{translate('fendra_app.select_shift.suggested_shifts')}</Text>
          )}
        </View>
        <View style={[styles.mark, isSelected && styles.tickedMark]}>
          {isSelected && <Vector shapes={shapes.tick} size={16} color={colors.white} />}
        </View>
      </Pressable>
    );
  },
  // The rows are made anew at every redraw.
  (before, next) => JSON.stringify(before.item) === JSON.stringify(next.item),
);

/**
 * The selected styles replace only colours, never sizes, so picking a row doesn't move the others.
 * The mark is a circle because its radius of 12 is half its side of 24.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: size[12],
    marginBottom: size[8],
    padding: size[12],
    borderWidth: 1,
    borderRadius: size[10],
    borderColor: colors.borderColor,
    backgroundColor: colors.white,
  },
  selectedRow: { borderColor: colors.greenTextColor, backgroundColor: colors.fadeGreen },
  texts: { flex: 1, gap: size[2] },
  title: { color: colors.navyBlue, ...font.interSemiBold, fontSize: size[16] },
  address: { color: colors.text_color_grey, ...font.interReg, fontSize: size[13] },
  tag: {
    alignSelf: 'flex-start',
    marginTop: size[4],
    paddingVertical: size[2],
    paddingHorizontal: size[8],
    borderWidth: 1,
    borderRadius: size[10],
    borderColor: colors.orange,
    color: colors.orange,
    ...font.interMed,
    fontSize: size[12],
  },
  mark: {
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderRadius: 12,
    borderColor: colors.greyForty,
  },
  tickedMark: { borderColor: colors.greenTextColor, backgroundColor: colors.greenTextColor },
});
