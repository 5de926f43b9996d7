/*
 * Shows a back button, a search input and, while there is text, a cross that clears it. The parent
 * owns the text and gets each change through a callback; this component only looks after the
 * focus, which it sets again shortly after mounting so that the keyboard appears.
 */
import { useEffect, useRef } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';
import { useTranslate } from '@/languages';
import { PictureButton } from '@/ui/kit/buttons/PictureButton';
import { icons } from '@/ui/pictures';
import { colors, font, globalStyles, size } from '@/ui/theme';

interface SearchFieldProps {
  /** For a screen reader, as the field has no visible label. */
  label: string;
  /**
   * The input shows exactly this value, so `onChange` has to store what it gets or the typing is
   * undone.
   */
  text: string;
  onChange: (text: string) => void;
  /**
   * Has to set `text` to an empty string itself, which also hides the cross.
   */
  onClear: () => void;
  onBack: () => void;
}

/** The head of a search page. */
export function SearchField({ label, text, onChange, onClear, onBack }: SearchFieldProps) {
  const translate = useTranslate();
  const field = useRef<TextInput>(null);
  useEffect(() => {
    // Android opens the keyboard only if the field gets the focus after its window has appeared.
    const focusing = setTimeout(() => {
      // `autoFocus` may already have focused the field, and focusing it once more would then
      // change nothing. The blur makes the next call count.
      field.current?.blur();
      field.current?.focus();
    }, 50);
    // A page closed within the 50 ms must not grab the focus afterwards.
    return () => clearTimeout(focusing);
  }, []);
  return (
    <View style={styles.header}>
      <PictureButton picture={icons.backArrowIcon} label={translate('fendra_app.login_status.back')} onPress={onBack} />
      <TextInput
        ref={field}
        autoFocus
        role="searchbox"
        inputMode="search"
        accessibilityLabel={label}
        value={text}
        onChangeText={onChange}
        style={styles.field}
      />
      {text !== '' && (
        <PictureButton
          picture={icons.crossRoundGrey}
          label={translate('fendra_app.team_page.regularisation_approvals.clear_all')}
          onPress={onClear}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: size[12],
    minHeight: size[64],
    paddingHorizontal: size[16],
    borderBottomWidth: 1,
    borderBottomColor: colors.borderColor,
  },
  field: {
    flex: 1,
    minWidth: 0,
    paddingVertical: size[12],
    color: colors.navyBlue,
    ...font.interMed,
    fontSize: size[16],
    ...globalStyles.noOutline,
  },
});
