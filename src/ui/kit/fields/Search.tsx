/*
 * Draws a rounded search box with a magnifier picture after the text. The owner holds the text:
 * each change goes out through handleOnSearch and comes back as searchedText. The only state kept
 * here is the focus, which colours the border.
 */
import { useState } from 'react';
import { Image, StyleSheet, TextInput, View, type StyleProp, type ViewStyle } from 'react-native';
import { icons } from '@/ui/pictures';
import { colors, font, globalStyles, size } from '@/ui/theme';

interface SearchProps {
  placeholder?: string;
  searchedText?: string;
  /** Runs at every change, with the whole text. */
  handleOnSearch: (text: string) => void;
  /**
   * Applied last, so it also overrides the border colour of the focused box.
   */
  customStyle?: StyleProp<ViewStyle>;
}

/** In letters. It can't take a second line. */
const longPlaceholder = 20;

/**
 * The smaller type applies only while searchedText is empty and the placeholder has more than 20
 * letters: one of 21 shrinks, one of 20 doesn't. Once there is text, the normal size returns,
 * since typed text can scroll sideways in the field.
 */
export function Search({ placeholder = '', searchedText, handleOnSearch, customStyle }: SearchProps) {
  const [isFocused, setIsFocused] = useState(false);
  return (
    <View style={[styles.box, isFocused && styles.focused, customStyle]}>
      <TextInput
        role="searchbox"
        inputMode="search"
        accessibilityLabel={placeholder}
        placeholder={placeholder}
        placeholderTextColor={colors.grey}
        value={searchedText}
        onChangeText={handleOnSearch}
        onFocus={() => setIsFocused(true)}
        onBlur={() => setIsFocused(false)}
        style={[styles.field, !searchedText && placeholder.length > longPlaceholder && styles.small]}
      />
      <Image source={icons.searchIcon} style={styles.picture} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: size[48],
    paddingHorizontal: size[16],
    borderWidth: 1,
    borderColor: colors.borderInactiveColor,
    borderRadius: size[24],
    backgroundColor: colors.borderInactiveColor,
  },
  focused: { borderColor: colors.borderActiveColor },
  field: {
    flex: 1,
    alignSelf: 'stretch',
    minWidth: 0,
    paddingVertical: size[8],
    color: colors.navyBlue,
    ...font.poppinsSemBold,
    fontSize: size[15],
    ...globalStyles.noOutline,
    ...({ textOverflow: 'ellipsis' } as object), // of a browser's placeholder
  },
  small: { fontSize: size[12] },
  picture: { width: size[20], height: size[20], marginLeft: size[8] },
});
