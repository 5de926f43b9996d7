/*
 * Lays out a row in two parts. A stretching start group holds the optional left picture, the back
 * arrow, the title and the small pictures after it; the bell, the help icon and the right button
 * follow and are pushed to the far end. The component keeps no state: its props decide what shows,
 * and presses go to the caller's handlers, except that the bell opens its own page.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import type { ImageSourcePropType, StyleProp, TextStyle, ViewStyle } from 'react-native';
import { useTranslate } from '@/languages';
import { icons } from '@/ui/pictures';
import { size } from '@/ui/theme';
import { PictureButton } from '../buttons/PictureButton';
import { bar } from './bar';
import { HelpIcon } from './HelpIcon';
import { NotificationBell, type Navigator } from './NotificationBell';

interface HeaderProps {
  title?: string;
  /** Runs for the back arrow and for `leftIcon`. Without it the icon is only a picture. */
  onPress?: () => void;
  /**
   * The arrow shows unless this is set, also beside a `leftIcon`. Both then run the same `onPress`
   * and carry the same label.
   */
  hideBackArrow?: boolean;
  leftIcon?: ImageSourcePropType;
  afterTitleIcon?: ImageSourcePropType;
  /**
   * Despite the name it stands right after the title and `afterTitleIcon`, inside the start group,
   * not at the bar's right end.
   */
  rightLogo?: ImageSourcePropType;
  showNotification?: boolean;
  notificationCount?: number;
  /**
   * Goes to the bell alone; the back arrow doesn't use it.
   */
  navigation?: Navigator;
  /** Asks for the help icon, which shows only where help is offered. */
  helpIcon?: boolean;
  onPressHelpIcon?: () => void;
  rightIcon?: ImageSourcePropType;
  /** What a screen reader calls `rightIcon`. */
  rightIconLabel?: string;
  onPressRightIcon?: () => void;
  headerTextStyle?: StyleProp<TextStyle>;
  /**
   * Comes after the bar's own row style, so it can override more than the background.
   */
  customBackground?: StyleProp<ViewStyle>;
}

/** A page's blue bar: its title, with buttons on both sides. */
export function Header({
  title = '',
  onPress,
  hideBackArrow = false,
  leftIcon,
  afterTitleIcon,
  rightLogo,
  showNotification = false,
  notificationCount,
  navigation,
  helpIcon = false,
  onPressHelpIcon,
  rightIcon,
  rightIconLabel,
  onPressRightIcon,
  headerTextStyle,
  customBackground,
}: HeaderProps) {
  const translate = useTranslate();
  const back = translate('fendra_app.login_status.back');
  // The help icon takes the title's colour, so the two match on a custom background. Only a string
  // is passed on: a platform colour object or no colour becomes undefined, and the icon falls back
  // to white.
  const titleColor = StyleSheet.flatten(headerTextStyle)?.color;
  return (
    <View style={[bar.row, customBackground]}>
      <View style={bar.start}>
        {leftIcon !== undefined &&
          (onPress ? (
            <PictureButton picture={leftIcon} label={back} onPress={onPress} />
          ) : (
            <Image source={leftIcon} style={styles.picture} resizeMode="contain" />
          ))}
        {!hideBackArrow && <PictureButton picture={icons.backArrow} label={back} onPress={onPress} />}
        <Text accessibilityRole="header" numberOfLines={2} style={[bar.title, headerTextStyle]}>
          {title}
        </Text>
        {afterTitleIcon !== undefined && <Image source={afterTitleIcon} style={styles.logo} resizeMode="contain" />}
        {rightLogo !== undefined && <Image source={rightLogo} style={styles.logo} resizeMode="contain" />}
      </View>
      {showNotification && <NotificationBell count={notificationCount} navigation={navigation} />}
      {helpIcon && <HelpIcon onPress={onPressHelpIcon} color={typeof titleColor === 'string' ? titleColor : undefined} />}
      {rightIcon !== undefined && (
        <PictureButton picture={rightIcon} label={rightIconLabel} onPress={onPressRightIcon} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  picture: { width: size[24], height: size[24] },
  logo: { width: size[20], height: size[20] },
});
