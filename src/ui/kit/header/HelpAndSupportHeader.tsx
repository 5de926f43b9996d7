/*
 * Draws a back arrow and an optional title on a tinted band, with room for a caller's picture at
 * the end. The arrow goes back through the navigator around it, so the caller passes no handler.
 */
import { useNavigation } from '@react-navigation/native';
import type { ReactElement } from 'react';
import { StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';
import { useTranslate } from '@/languages';
import { icons } from '@/ui/pictures';
import { colors, font, normalize, normalScale, verticalScale } from '@/ui/theme';
import { PictureButton } from '../buttons/PictureButton';

interface HelpAndSupportHeaderProps {
  /**
   * Empty or missing, it leaves the arrow alone on the band.
   */
  title?: string;
  /** Stands at the end, and can reach below the band's lower edge, which cuts it off. */
  headerImage?: ReactElement;
  /** Leaves out the tinted band. */
  noBackground?: boolean;
  /** Spelt so. */
  headerContaionerStyle?: StyleProp<ViewStyle>;
}

/** The heading of the help pages and of a resignation. */
export function HelpAndSupportHeader({ title, headerImage, noBackground = false, headerContaionerStyle }: HelpAndSupportHeaderProps) {
  const translate = useTranslate();
  // Taken from context, so this heading must be rendered inside a navigator.
  const navigation = useNavigation();
  // The order of the styles matters: `plain` clears the band's tint, and the caller's style comes
  // last and wins over both. The `!!` before `title` turns an empty text into false, as React
  // Native accepts a bare string only inside a Text.
  return (
    <View style={[styles.band, noBackground && styles.plain, headerContaionerStyle]}>
      <View style={styles.start}>
        <PictureButton
          picture={icons.previousArrow}
          label={translate('fendra_app.login_status.back')}
          onPress={() => navigation.goBack()}
          style={({ pressed }) => pressed && styles.pressed}
          pictureStyle={styles.arrow}
        />
        {!!title && (
          <Text accessibilityRole="header" numberOfLines={2} style={styles.title}>
            {title}
          </Text>
        )}
      </View>
      {headerImage}
    </View>
  );
}

/**
 * The space below the title belongs to `start`, not to `band`, so that `headerImage` can reach the
 * lower edge. `start` asks for 90% of the width but may shrink to make room for that picture.
 */
const styles = StyleSheet.create({
  band: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingTop: verticalScale(40),
    paddingLeft: normalScale(24),
    backgroundColor: colors.blueishGrey,
    overflow: 'hidden',
  },
  plain: { backgroundColor: 'transparent' },
  start: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    flexShrink: 1,
    width: '90%',
    gap: normalScale(16),
    paddingBottom: verticalScale(16),
  },
  pressed: { opacity: 0.75 },
  arrow: { width: normalScale(18), height: normalScale(20) },
  title: { flexShrink: 1, color: colors.navyBlue, ...font.poppinsBold, fontSize: normalize(20), lineHeight: normalize(30) },
});
