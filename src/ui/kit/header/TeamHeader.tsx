/*
 * Lays out a row with an optional back arrow, a title that fills the middle and an optional button
 * at the end. A second line under the title changes the alignment: without it all parts are
 * centred on the row, with it they start at the top and the pictures are moved to face the title's
 * first line. The arrow goes back through the surrounding navigator; the end button runs the
 * caller's `onClick`.
 */
import { useNavigation } from '@react-navigation/native';
import {
  StyleSheet,
  Text,
  View,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { useTranslate } from '@/languages';
import { icons } from '@/ui/pictures';
import { colors, font, size } from '@/ui/theme';
import { PictureButton } from '../buttons/PictureButton';

interface TeamHeaderProps {
  name?: string;
  isBack?: boolean;
  /** Styles the back arrow; the name is a given one. */
  rightIconStyle?: StyleProp<ImageStyle>;
  /**
   * This alone decides on the second line and the top alignment. An empty `subHeading` doesn't
   * switch them off.
   */
  isSubHeading?: boolean;
  subHeading?: string;
  /**
   * The button needs both this and a `leftIcon`; either one alone shows nothing.
   */
  isLeftIcon?: boolean;
  /** Stands at the end of the row, on the right; the name is a given one. */
  leftIcon?: ImageSourcePropType;
  /** What pressing it does, for a screen reader. */
  leftIconLabel?: string;
  leftIconStyle?: StyleProp<ImageStyle>;
  onClick?: () => void;
  headerContainerStyle?: StyleProp<ViewStyle>;
  headingStyle?: StyleProp<TextStyle>;
}

/** The heading of the team's screens and of the approvals. */
export function TeamHeader({
  name = '',
  isBack = false,
  rightIconStyle,
  isSubHeading = false,
  subHeading = '',
  isLeftIcon = false,
  leftIcon,
  leftIconLabel,
  leftIconStyle,
  onClick,
  headerContainerStyle,
  headingStyle,
}: TeamHeaderProps) {
  const translate = useTranslate();
  const navigation = useNavigation();
  // False without a second line, and React Native skips false in a style array. The caller's
  // picture style follows it in the array and can replace the margin.
  const place = isSubHeading && styles.besideTitle;
  return (
    <View style={[styles.row, isSubHeading && styles.atTop, headerContainerStyle]}>
      {isBack && (
        <PictureButton
          picture={icons.backArrowIcon}
          label={translate('fendra_app.login_status.back')}
          onPress={navigation.goBack}
          pictureStyle={[place, rightIconStyle]}
        />
      )}
      <View style={styles.texts}>
        <Text accessibilityRole="header" numberOfLines={2} style={[styles.title, headingStyle]}>
          {name}
        </Text>
        {isSubHeading && (
          <Text numberOfLines={1} style={styles.subHeading}>
            {subHeading}
          </Text>
        )}
      </View>
      {isLeftIcon && leftIcon !== undefined && (
        <PictureButton
          picture={leftIcon}
          label={leftIconLabel}
          onPress={onClick}
          pictureStyle={[place, leftIconStyle]}
        />
      )}
    </View>
  );
}

/**
 * Shared by the title's line height and the margin of `besideTitle`, so that the pictures stay
 * level with the title when it changes.
 */
const titleHeight = size[28];

/**
 * `besideTitle` centres a picture of height `size[24]` on one title line: if the scale leaves the
 * numbers as they are, (28 - 24) / 2 = 2 above it. A picture given another height needs its own
 * margin.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: size[12], padding: size[16] },
  atTop: { alignItems: 'flex-start' },
  texts: { flex: 1 },
  title: { color: colors.navyBlue, ...font.interBold, fontSize: size[20], lineHeight: titleHeight },
  subHeading: {
    color: colors.text_color_grey,
    ...font.interReg,
    fontSize: size[14],
    textTransform: 'capitalize',
  },
  besideTitle: { marginTop: (titleHeight - size[24]) / 2 },
});
