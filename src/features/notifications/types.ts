export interface NotificationDoc {
  _id: string;
  title?: string;
  content?: { value: string };
  iconName?: string;
  product?: string;
  /** "SEEN" and "READ" are read; anything else isn't. */
  status?: string;
  updatedAt: string;
}

export interface ListedNotification extends NotificationDoc {
  /** How long ago it was updated when it arrived. */
  displayTime: string;
}

export interface NotificationPage {
  docs: NotificationDoc[];
  /** By status. */
  totalCount: Record<string, number>;
  page: number;
  hasNextPage: boolean;
}
