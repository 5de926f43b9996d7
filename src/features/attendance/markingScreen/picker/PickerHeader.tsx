/*
 * Draws the top of a picker in one of two forms: a title with a search button, or a search field
 * with a way back. It keeps no state: the owner holds `isSearching` and switches the form after
 * `onSearchClick` or `onBack`. The text typed goes out through `onTextChange`, and the filtering
 * happens elsewhere.
 */
import { ActivityIndicator, StyleSheet, Text, TextInput, View } from 'react-native';
import { useTranslate, type TranslationKey } from '@/languages';
import { PictureButton } from '@/ui/kit/buttons/PictureButton';
import { SmallPressable } from '@/ui/kit/buttons/SmallPressable';
import { icons } from '@/ui/pictures';
import { Vector } from '@/ui/pictures/vector';
import { colors, font, size } from '@/ui/theme';
import type { PickerKind } from '../../marking/types';
import { shapes } from '../../shared/shapes';

/**
 * Also used by the marking screen as the label of the sheet around the picker, so both name the
 * list alike.
 */
export const pickerTitles: Record<PickerKind, TranslationKey> = {
  SITE: 'fendra_app.tavrel_revamp.select_site',
  SHIFT: 'fendra_app.tavrel_revamp.select_shift',
  ROLE: 'fendra_app.tavrel_revamp.select_role',
};

/**
 * A kind without an entry can't be searched: shifts have none, and so their header gets no search
 * button.
 */
const placeholders: Partial<Record<PickerKind, TranslationKey>> = {
  SITE: 'fendra_app.tavrel_revamp.search_sites',
  ROLE: 'fendra_app.tavrel_revamp.search_roles',
};

interface PickerHeaderProps {
  type: PickerKind;
  isSearching: boolean;
  /**
   * Shown only beside the search field; the title's form ignores it.
   */
  isBusy: boolean;
  onSearchClick(): void;
  onTextChange(text: string): void;
  onBack(): void;
}

/** The list's title, or a search field in its place. */
export function PickerHeader({ type, isSearching, isBusy, onSearchClick, onTextChange, onBack }: PickerHeaderProps) {
  const translate = useTranslate();
  // Serves three ends: the hint in the field, the field's accessible name, and the sign that a
  // search is offered at all.
  const placeholder = placeholders[type] && translate(placeholders[type]);
  // The field has no `value`, so it keeps its own text and loses it when this form is unmounted:
  // the next search starts empty. Going back calls `onBack` alone, without an `onTextChange` for
  // the text that disappears.
  if (isSearching)
    return (
      <View style={[styles.row, styles.search]}>
        <SmallPressable
          accessibilityRole="button"
          accessibilityLabel={translate('fendra_app.login_status.back')}
          onPress={onBack}
        >
          <Vector shapes={shapes.back} size={24} color={colors.navyBlue} />
        </SmallPressable>
        <TextInput
          autoFocus
          role="searchbox"
          inputMode="search"
          accessibilityLabel={placeholder}
          placeholder={placeholder}
          placeholderTextColor={colors.grey}
          onChangeText={onTextChange}
          style={styles.field}
        />
        {isBusy && <ActivityIndicator size="small" color={colors.darkBlack} />}
      </View>
    );
  return (
    <View style={styles.row}>
      <Text accessibilityRole="header" style={styles.title}>
        {translate(pickerTitles[type])}
      </Text>
      {placeholder && <PictureButton picture={icons.search} label={placeholder} onPress={onSearchClick} />}
    </View>
  );
}

/**
 * Both forms share `row` with its minimum height, which keeps the header from shrinking when they
 * swap. `minWidth: 0` lets the field become narrower than a browser's default width for an input,
 * so the spinner still fits beside it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: size[12], minHeight: size[48] },
  search: { paddingHorizontal: size[10], borderRadius: size[10], backgroundColor: colors.greyBack },
  title: { flex: 1, color: colors.navyBlue, ...font.interBold, fontSize: size[20] },
  field: {
    flex: 1,
    minWidth: 0,
    paddingVertical: size[10],
    color: colors.navyBlue,
    ...font.interMed,
    fontSize: size[16],
    outlineStyle: 'solid', // the browser's own style ignores the width
    outlineWidth: 0,
  },
});
