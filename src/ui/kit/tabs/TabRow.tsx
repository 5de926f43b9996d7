import { Image, Pressable, StyleSheet, Text, View, type ImageSourcePropType } from 'react-native';
import { colors, font, size } from '@/ui/theme';
import { longestWord } from '../longestWord';

export interface Tab<Key extends string = string> {
  key: Key;
  label: string;
  /** Stands before the label. */
  picture?: ImageSourcePropType;
  /** Takes its place on the open tab. */
  openPicture?: ImageSourcePropType;
}

interface TabRowProps<Key extends string> {
  tabs: readonly Tab<Key>[];
  open: Key;
  /** Called for the open tab too. */
  onPress: (key: Key) => void;
  /** Blue goes with the blue header, orange with a sheet's orange marks, navy with a page's dark title. */
  look?: 'white' | 'blue' | 'orange' | 'navy';
}

/** In letters. With longer words the tabs get different widths, and the longest words smaller letters. */
const usualWord = 10;
const longWord = 15;

/** The tabs alone, for a screen that keeps what lies below them by itself. */
export function TabRow<Key extends string>({ tabs, open, onPress, look = 'white' }: TabRowProps<Key>) {
  const { bar, label: labelStyle, line, openLabel } = looks[look];
  const areLong = tabs.some(({ label }) => longestWord(label) > longWord);
  return (
    <View role="tablist" style={[styles.row, bar]}>
      {tabs.map(({ key, label, picture, openPicture = picture }) => {
        const isOpen = key === open;
        const shownPicture = isOpen ? openPicture : picture;
        return (
          <Pressable
            key={key}
            role="tab"
            aria-selected={isOpen}
            onPress={() => onPress(key)}
            style={({ pressed }) => [styles.tab, { flex: Math.max(usualWord, longestWord(label)) }, isOpen && line, pressed && styles.pressed]}
          >
            {shownPicture !== undefined && <Image source={shownPicture} style={styles.picture} resizeMode="contain" />}
            <Text numberOfLines={3} style={[styles.label, labelStyle, isOpen && openLabel, areLong && styles.small]}>
              {label}
            </Text>
          </Pressable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  tab: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: size[8],
    minHeight: size[48],
    paddingVertical: size[8],
    paddingHorizontal: size[4],
    borderBottomWidth: 3,
    borderBottomColor: 'transparent',
  },
  pressed: { opacity: 0.75 },
  picture: { width: size[20], height: size[20] },
  label: { flexShrink: 1, textAlign: 'center', textTransform: 'capitalize', ...font.interMed, fontSize: size[14] },
  small: { fontSize: size[12] },
});

const onWhite = (mark: string) =>
  StyleSheet.create({
    bar: { backgroundColor: colors.white, borderBottomWidth: 1, borderBottomColor: colors.borderColor },
    line: { borderBottomColor: mark },
    label: { color: colors.text_color_grey },
    openLabel: { color: mark, ...font.interBold },
  });

const looks = {
  white: onWhite(colors.primaryBlue),
  navy: { ...onWhite(colors.navyBlue), openLabel: { color: colors.navyBlue, ...font.interBold, fontSize: size[16] } },
  orange: { ...onWhite(colors.orange), label: { color: colors.text_color_grey, textTransform: 'none' } },
  blue: StyleSheet.create({
    bar: { backgroundColor: colors.primaryBlue, paddingBottom: 2 },
    line: { borderBottomColor: colors.white },
    label: { color: colors.topTabsTextInactive },
    openLabel: { color: colors.white },
  }),
};
