/*
 * Shows a box with the current choice and, while open, a panel with the list on a layer of its
 * own. Opening first measures the box in the window, then `panelPlace` turns that into the panel's
 * position, and storing the position is what makes the panel appear. Choosing, pressing outside
 * and going back all clear it again. The choice is kept here and also reported to the owner, who
 * can't set it afterwards.
 */
import { useRef, useState } from 'react';
import { Image, Pressable, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import type { ColorValue, StyleProp, TextStyle, ViewStyle } from 'react-native';
import { icons } from '@/ui/pictures';
import { colors, font, size } from '@/ui/theme';
import { Layer } from '../overlays/Layer';
import { Outside } from '../overlays/Outside';
import { DropdownList, type DropdownListProps, type Labelled } from './DropdownList';
import { useBoxKeys } from './listKeys';
import { panelPlace, type Box } from './panelPlace';

interface DropdownProps<Item extends Labelled>
  extends Pick<DropdownListProps<Item>, 'data' | 'onSelect' | 'rowStyle' | 'rowTextStyle'> {
  /** What is selected at first; a later change has no effect. */
  defaultValue?: Item;
  disabled?: boolean;
  /**
   * Comes after the box's own styles, the faded look of a disabled box included, and so wins over
   * them.
   */
  buttonStyle?: StyleProp<ViewStyle>;
  buttonTextStyle?: StyleProp<TextStyle>;
  dropdownStyle?: StyleProp<ViewStyle>;
  dropdownOverlayColor?: ColorValue;
  /** What a screen reader calls the box. */
  accessibilityLabel?: string;
}

/** A box with what is chosen, and a list of the choices beside it while it is open. */
export function Dropdown<Item extends Labelled>({
  data,
  onSelect,
  defaultValue,
  disabled = false,
  buttonStyle,
  buttonTextStyle,
  dropdownStyle,
  dropdownOverlayColor = colors.transparent,
  rowStyle,
  rowTextStyle,
  accessibilityLabel,
}: DropdownProps<Item>) {
  // Needed for measuring: the list isn't drawn inside the box, so its place has to be given in
  // window coordinates.
  const box = useRef<View>(null);
  const [selected, setSelected] = useState(defaultValue);
  // Doubles as the open state: undefined means closed. The place is kept as measured until the
  // list closes, and each opening measures anew.
  const [place, setPlace] = useState<Box>();
  const { height: windowHeight } = useWindowDimensions();

  // The measurement arrives in a callback, so the list isn't open yet when this function returns.
  // If the box isn't mounted, nothing happens.
  const open = () =>
    box.current?.measureInWindow((left, top, width, height) =>
      setPlace(panelPlace({ left, top, width, height }, windowHeight)),
    );
  const close = () => setPlace(undefined);
  // Choosing the current item again also runs `onSelect`. The box takes the new text last, so if
  // `onSelect` throws, the old one stays.
  const select = (item: Item, index: number) => {
    close();
    onSelect(item, index);
    setSelected(item);
  };

  // `useBoxKeys` is a hook, though it is called among the props, so it has to run on every render
  // and can't move into the part that depends on `place`. In the panel's style, left, top and
  // height are repeated after `dropdownStyle`: a caller can change the width, but not shift the
  // panel away from where it was computed to fit.
  return (
    <>
      <Pressable
        ref={box}
        accessibilityRole="combobox"
        accessibilityLabel={accessibilityLabel}
        accessibilityValue={{ text: selected?.label }}
        aria-expanded={!!place}
        disabled={disabled}
        onPress={open}
        {...useBoxKeys(open)}
        style={[styles.box, disabled && styles.disabled, buttonStyle]}
      >
        <Text allowFontScaling={false} numberOfLines={1} style={[styles.text, buttonTextStyle]}>
          {selected?.label}
        </Text>
        <Image source={place ? icons.upArrow : icons.downArrow} style={styles.arrow} />
      </Pressable>
      {place && (
        <Layer onBack={close} label={accessibilityLabel}>
          <Outside onPress={close} color={dropdownOverlayColor} />
          <View testID="choices" style={[styles.panel, place, dropdownStyle, { left: place.left, top: place.top, height: place.height }]}>
            <DropdownList
              data={data}
              selectedLabel={selected?.label}
              onSelect={select}
              rowStyle={rowStyle}
              rowTextStyle={rowTextStyle}
            />
          </View>
        </Layer>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minWidth: size[120],
    height: 44,
    paddingHorizontal: size[12],
    borderWidth: 1,
    borderColor: colors.textBorderColor,
    borderRadius: size[8],
    backgroundColor: colors.white,
  },
  disabled: { opacity: 0.5 },
  text: { flex: 1, color: colors.navyBlue, ...font.interMed, fontSize: size[14] },
  arrow: { width: size[20], height: size[20], marginLeft: size[8] },
  panel: {
    position: 'absolute',
    overflow: 'hidden',
    borderRadius: size[8],
    backgroundColor: colors.white,
    boxShadow: '0 4px 16px rgba(5, 15, 36, 0.2)',
  },
});
