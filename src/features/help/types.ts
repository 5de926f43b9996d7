export type Score = 'good' | 'bad';

/** A ticket as the help desk returns it. Everything else in it travels unread. */
export interface SupportTicket {
  id: number;
  status: string;
  tags?: string[];
  subject?: string;
  created_at?: string;
  custom_fields?: { id: number; value?: string | null }[];
  satisfaction_rating?: { score?: string; comment?: string };
  /** What was asked, under one name or the other. */
  comment?: { body?: string };
  description?: string;
}

export interface TicketLists {
  open: SupportTicket[];
  /** Solved or closed. */
  closed: SupportTicket[];
}

/** A text to choose, and its key in every language. */
export interface Entry {
  key: string;
  text: string;
}
