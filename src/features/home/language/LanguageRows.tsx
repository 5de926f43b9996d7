/*
 * Draws the offered languages as a scrolling group of radio rows. The list comes from the store
 * through useOfferedLanguages, which leaves out ms_SG. The group holds no state: the caller
 * decides with isChosen which row is marked and learns of presses through onPress.
 */
import { Image, ScrollView, StyleSheet, Text } from 'react-native';
import { useAppSelector } from '@/store';
import type { LanguageOption } from '@/store/types';
import { PressableRow } from '@/ui/kit/buttons/PressableRow';
import { icons } from '@/ui/pictures';
import { colors, font, size } from '@/ui/theme';
import { languagePicture } from './languagePictures';

/** Organisations can still offer Malay for Singapore, but the app has no texts for it. */
const isShown = ({ value }: LanguageOption) => value !== 'ms_SG';

/**
 * Filters outside the selector, because a new array made inside it would look like a change at
 * each store update and render the caller again. The result is still a new array at each render,
 * so it doesn't suit a dependency list.
 */
export const useOfferedLanguages = () => useAppSelector(({ user }) => user.preferedLanguageList).filter(isShown);

interface LanguageRowsProps {
  /**
   * Asked for each row while rendering. LanguagePick compares values here, LanguageSheet compares
   * labels.
   */
  isChosen: (language: LanguageOption) => boolean;
  onPress: (language: LanguageOption) => void;
}

/** The languages that the organisation offers. */
export const LanguageRows = ({ isChosen, onPress }: LanguageRowsProps) => (
  <ScrollView role="radiogroup" contentContainerStyle={styles.list}>
    {useOfferedLanguages().map((language) => (
      <LanguageRow
        key={language.value}
        {...language}
        isChosen={isChosen(language)}
        onPress={() => onPress(language)}
      />
    ))}
  </ScrollView>
);

interface LanguageRowProps extends LanguageOption {
  isChosen: boolean;
  onPress: () => void;
}

const LanguageRow = ({ value, label, isChosen, onPress }: LanguageRowProps) => (
  <PressableRow
    role="radio"
    aria-checked={isChosen}
    aria-label={label}
    onPress={onPress}
    style={[styles.row, isChosen && styles.chosen]}
  >
    <Image source={languagePicture(value)} style={styles.picture} resizeMode="contain" />
    <Text style={styles.label}>{label}</Text>
    <Image source={isChosen ? icons.radioButtonBlue : icons.radio} style={styles.mark} resizeMode="contain" />
  </PressableRow>
);

/**
 * The border is 1 wide in both states and chosen changes colours alone, so the rows don't shift
 * when the choice moves.
 */
const styles = StyleSheet.create({
  list: { paddingVertical: size[16], gap: size[12] },
  row: {
    gap: size[16],
    minHeight: size[64],
    paddingHorizontal: size[16],
    borderWidth: 1,
    borderColor: colors.borderColor,
    borderRadius: size[12],
  },
  chosen: { borderColor: colors.primaryBlue, backgroundColor: colors.blueFive },
  picture: { width: size[32], height: size[32] },
  label: { flex: 1, color: colors.navyBlue, ...font.interMed, fontSize: size[16] },
  mark: { width: size[20], height: size[20] },
});
