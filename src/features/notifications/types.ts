export interface NotificationDoc {
  _id: string;
  title?: string;
  content: { value: string };
  iconName?: string;
  product?: string;
  /** "SEEN" and "READ" are read; anything else isn't. */
  status?: string;
  updatedAt: string;
}

export interface NotificationPage {
  docs: NotificationDoc[];
  totalCount: { NEW?: number };
  page: number;
  hasNextPage: boolean;
}
