/*
 * Shows a button that opens the filter, followed by one chip for each part in force. It keeps no
 * state: pressing a chip hands its key to the owner, and the chip disappears once the owner
 * renders without that part.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import { useTranslate } from '@/languages';
import { PictureButton } from '../buttons/PictureButton';
import { SmallPressable } from '../buttons/SmallPressable';
import { icons } from '@/ui/pictures';
import { colors, font, size } from '@/ui/theme';

interface FilterChipsProps<Part extends string> {
  /** One for each part of the filter in force. */
  chips: readonly { key: Part; label: string }[];
  /**
   * Gets the key of the pressed chip. The keys also identify the chips to React, so they must
   * differ from each other.
   */
  onRemove: (part: Part) => void;
  onOpenFilter: () => void;
}

/** Takes the place of the tabs while a filter is in force. */
export function FilterChips<Part extends string>({ chips, onRemove, onOpenFilter }: FilterChipsProps<Part>) {
  const translate = useTranslate();
  // A chip is read out as the word for closing and then its label, because the cross is only a
  // picture.
  return (
    <View style={styles.row}>
      <PictureButton
        picture={icons.filterIcon}
        label={translate('fendra_app.team_page.leave_approval.filter')}
        onPress={onOpenFilter}
        pictureStyle={styles.filter}
      />
      {chips.map(({ key, label }) => (
        <SmallPressable
          key={key}
          accessibilityRole="button"
          accessibilityLabel={`${translate('fendra_app.helpAndSupport.close')} ${label}`}
          onPress={() => onRemove(key)}
          style={styles.chip}
        >
          <Text numberOfLines={1} style={styles.label}>
            {label}
          </Text>
          <Image source={icons.crossRoundBlackWhite} style={styles.cross} />
        </SmallPressable>
      ))}
    </View>
  );
}

/**
 * The row wraps and has only a least height, so it grows with the chips. A label too long for the
 * row shrinks and is cut to one line.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', alignContent: 'center', gap: size[8], paddingHorizontal: size[16], minHeight: size[48] },
  filter: { marginRight: size[4] },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: size[6],
    flexShrink: 1,
    height: size[32],
    paddingHorizontal: size[12],
    borderRadius: size[16],
    backgroundColor: colors.navyBlue,
  },
  label: { flexShrink: 1, color: colors.white, ...font.interMed, fontSize: size[12] },
  cross: { width: size[16], height: size[16] },
});
