/*
 * Draws a bell with an optional count on a red badge. A press first records an event with the
 * count and then opens the notifications page, through the navigator passed in or else the one
 * around the bell.
 */
import { useNavigation, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { Image, StyleSheet, Text, View } from 'react-native';
import { useTranslate } from '@/languages';
import { createEvent } from '@/services/events';
import { icons } from '@/ui/pictures';
import { colors, font } from '@/ui/theme';
import { SmallPressable } from '../buttons/SmallPressable';

/**
 * With `ParamListBase` any string passes as a route name, so the compiler won't catch a misspelt
 * or renamed page.
 */
export type Navigator = Pick<NavigationProp<ParamListBase>, 'navigate'>;

interface NotificationBellProps {
  /**
   * Zero and undefined both mean no badge and a label without a number. There is no upper limit:
   * 120 is shown in full.
   */
  count?: number;
  navigation?: Navigator;
}

export function NotificationBell({ count, navigation }: NotificationBellProps) {
  const translate = useTranslate();
  // A hook can't be called conditionally, so this runs even when `navigation` is given, and the
  // bell needs a navigation context in either case.
  const ownNavigation = useNavigation<Navigator>();
  const name = translate('fendra_app.notification_center.notifications');
  const openNotifications = () => {
    createEvent('ZV_notifications', { new_notification_count: count });
    (navigation ?? ownNavigation).navigate('Notifications');
  };
  return (
    <SmallPressable
      accessibilityRole="button"
      accessibilityLabel={count ? `${name}, ${count}` : name}
      onPress={openNotifications}
      style={({ pressed }) => [styles.bell, pressed && styles.pressed]}
    >
      <Image source={icons.notificationBell} style={styles.picture} resizeMode="contain" />
      {!!count && (
        <View style={styles.badge}>
          <Text style={styles.count}>{count}</Text>
        </View>
      )}
    </SmallPressable>
  );
}

/**
 * The badge is out of the flow, so its coming and going doesn't move the bell. It has a least
 * width and grows sideways with more digits.
 */
const styles = StyleSheet.create({
  bell: { marginLeft: 16 },
  pressed: { opacity: 0.75 },
  picture: { width: 22, height: 22 },
  badge: {
    position: 'absolute',
    right: 2,
    top: -7,
    minWidth: 13,
    minHeight: 15,
    paddingHorizontal: 3,
    borderRadius: 8,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.red,
  },
  count: { color: colors.white, ...font.poppinsMed, fontSize: 10, lineHeight: 15 },
});
