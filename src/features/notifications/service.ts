import { config } from '@/platform/config';
import { createEvent } from '@/services/events';
import { addressOf, readList, send } from '@/services/requests';
import { setNotificationCount } from '@/services/user';
import { session } from '@/session';
import { store, type AppDispatch } from '@/store';
import { selectOrgId } from '@/store/selectors';
import { timeSince } from './timeSince';
import type { NotificationDoc, NotificationPage } from './types';

const comms = addressOf(config.BASE_COMMS_URL);

/** A page of the person's notifications. A failure gives the error in its place, without entries and counts. */
export async function getNotificationList(
  orgId: string,
  page: number | string,
  limit = 10,
): Promise<Partial<NotificationPage>> {
  try {
    const url = comms`/v1/org/${orgId}/notifications?limit=${limit}&page=${page}`;
    const { data } = await send<Partial<NotificationPage>>({ url });
    return { ...data, docs: limit === 0 ? [] : readList<NotificationDoc>(data.docs, '_id') };
  } catch (error) {
    return error as Partial<NotificationPage>;
  }
}

async function markAsSeen(orgId: string): Promise<unknown> {
  try {
    const url = comms`/v1/org/${orgId}/notifications/seen`;
    return (await send({ method: 'POST', url, hasClient: true, body: { orgId, seenIsRead: true } })).data;
  } catch (error) {
    return error;
  }
}

/** Counts how often all were marked as seen. A count that was asked for before the last time is out of date. */
let timesSeen = 0;

/**
 * Shows the number of new notifications on the tab. The badge stays as it is after a failure, and when none are new.
 */
export async function callNotificationCount(orgId: string, empId: string, dispatch: AppDispatch): Promise<void> {
  if (!orgId || !empId) return;
  const askedAfter = timesSeen;
  const { totalCount } = await getNotificationList(orgId, '0', 0);
  if (totalCount?.NEW && askedAfter === timesSeen) dispatch(setNotificationCount({ count: totalCount.NEW }));
}

async function seeAll(orgId: string): Promise<void> {
  const isCurrent = session.watch();
  await markAsSeen(orgId);
  if (!isCurrent()) return;
  timesSeen += 1;
  store.dispatch(setNotificationCount({ count: 0 }));
}

/** A page for the notification centre. Loading the first one marks all as seen. */
export async function loadNotifications(page: number) {
  const orgId = selectOrgId(store.getState()) ?? '';
  const answer = await getNotificationList(orgId, page);
  const { docs, totalCount, hasNextPage = false } = answer;
  if (!docs) throw answer;
  if (page === 1 && docs.length > 0) {
    createEvent('ZV_notifications_view_list', {
      new_notification_count: totalCount?.NEW ?? 0,
      total_notification_count: Object.values(totalCount ?? {}).reduce((sum, count) => sum + count, 0),
    });
    void seeAll(orgId);
  }
  const rows = docs.map((doc) => ({ ...doc, displayTime: timeSince(doc.updatedAt) }));
  return { rows, hasMore: hasNextPage };
}
