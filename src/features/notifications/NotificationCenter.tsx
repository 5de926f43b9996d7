/*
 * Lists the person's notifications as cards, page by page. usePages calls loadNotifications for
 * the rows and hands PagedList what it needs, while the focus effect starts a fresh load whenever
 * the page comes into view. That load waits until the user's organisation is known or the user
 * data has failed to load, because loadNotifications reads the organisation from the store itself.
 * Loading a first page that has entries also marks all as seen and clears the badge, so merely
 * showing this page has that effect.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { Image, Pressable, StyleSheet, Text, View, type ImageSourcePropType } from 'react-native';
import { useTranslate } from '@/languages';
import { createEvent } from '@/services/events';
import { useAppSelector } from '@/store';
import { selectOrgId, useErrorOf } from '@/store/selectors';
import { Empty } from '@/ui/kit/page/Empty';
import { Page } from '@/ui/kit/page/Page';
import { PagedList } from '@/ui/kit/page/PagedList';
import { texts } from '@/ui/kit/page/texts';
import { usePages } from '@/ui/kit/page/usePages';
import { icons } from '@/ui/pictures';
import { colors, font, size } from '@/ui/theme';
import { loadNotifications } from './service';
import type { ListedNotification } from './types';

/** What was sent to the person, newest first. */
export default function NotificationCenter() {
  const translate = useTranslate();
  const title = translate('fendra_app.notification_center.notifications');
  const { onRefresh, ...pages } = usePages(loadNotifications);
  const orgId = useAppSelector(selectOrgId);
  const userFailure = useErrorOf('user', 'userData');
  // A failed user load counts as settled too, so that the page goes on to load instead of waiting
  // for an organisation that doesn't come.
  const isUserSettled = Boolean(orgId || userFailure);
  // useCallback is needed here: with a new function on each render, useFocusEffect would run again
  // after each one and load over and over.
  useFocusEffect(useCallback(() => (isUserSettled ? onRefresh() : undefined), [isUserSettled, onRefresh]));
  return (
    <Page title={title} hideBackArrow headerTextStyle={styles.title} customBackground={styles.bar}>
      <PagedList
        {...pages}
        onRefresh={onRefresh}
        idOf={({ _id }) => _id}
        renderItem={({ item }) => <Card notification={item} />}
        empty={
          <Empty
            picture={icons.errorNotificationIcon}
            text={translate('fendra_app.notification_center.no_recent_notification')}
          />
        }
      />
    </Page>
  );
}

/**
 * Keyed by the iconName of a notification. Partial makes a lookup possibly undefined, so Card has
 * to bring a picture of its own for names that aren't listed.
 */
const pictures: Partial<Record<string, ImageSourcePropType>> = {
  TAVREL: icons.icon_tavrel,
  OFFER: icons.icon_offers,
  PAYROLL: icons.icon_payroll,
  HELPSUPPORT: icons.icon_help,
  DOCCENTER: icons.icon_document,
};

const Card = ({ notification }: { notification: ListedNotification }) => {
  const { title, content, iconName = '', product, status = '', displayTime } = notification;
  // The status is the one that came with the page. Marking all as seen happens after that answer,
  // so new cards keep their unread look until the next load.
  const isRead = ['SEEN', 'READ'].includes(status);
  return (
    <Pressable
      onPress={() => createEvent('ZV_notifications_click', { module: product || 'NotificationCenter' })}
      style={[styles.card, isRead && styles.readCard]}
    >
      <Image source={pictures[iconName] ?? icons.icon_tavrel} style={styles.picture} />
      <View style={styles.texts}>
        {!!title && <Text style={texts.heading}>{title}</Text>}
        <Text style={texts.body}>{content?.value}</Text>
        <Text style={[texts.small, styles.time]}>{displayTime}</Text>
      </View>
    </Pressable>
  );
};

/**
 * The thick bottom border is the gap between cards. A read card swaps the two colours, and its
 * style must come after the card's to win.
 */
const styles = StyleSheet.create({
  bar: { minHeight: 80, backgroundColor: colors.white },
  title: { color: colors.black, ...font.poppinsBold, fontSize: 24 },
  card: {
    flexDirection: 'row',
    gap: size[12],
    padding: size[16],
    borderBottomWidth: 10,
    borderBottomColor: colors.white,
    backgroundColor: colors.cardBackground,
  },
  readCard: { borderBottomColor: colors.cardBackground, backgroundColor: colors.white },
  picture: { width: 24, height: 24 },
  texts: { flex: 1, gap: size[4] },
  time: { alignSelf: 'flex-end' },
});
