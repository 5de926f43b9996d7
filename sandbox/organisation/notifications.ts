/*
 * Fills an inbox with twelve notifications, one for each day back from yesterday at 17:00. The
 * newest stand first, and the first two are still unread.
 */
import { addDays, timeOn, type Day } from './days';

const messages: [iconName: string, title: string, text: string][] = [
  ['TAVREL', 'Your shift starts soon', 'North Gate expects you at your usual time.'],
  ['PAYROLL', 'Your payslip is ready', 'Find it under salary.'],
  ['DOCCENTER', 'A new document', 'Your safety certificate is in the document centre.'],
  ['HELPSUPPORT', 'Your ticket was answered', 'Tell us whether it helped.'],
  ['OFFER', 'Free health check', 'Every Friday at the head office.'],
  ['TAVREL', 'Correction decided', 'Look at your attendance logs.'],
];

export interface Notification {
  /**
   * Unique only within one inbox, since everybody's list is numbered from `ntf-1`.
   */
  _id: string;
  title: string;
  content: { value: string };
  iconName: string;
  product: string;
  status: 'NEW' | 'SEEN';
  updatedAt: string;
}

export const seedNotifications = (today: Day): Notification[] =>
  Array.from({ length: 12 }, (_, index) => {
    // The remainder starts the messages over, so index 6 shows the first one again.
    const [iconName, title, value] = messages[index % messages.length];
    return {
      _id: `ntf-${index + 1}`,
      title,
      content: { value },
      iconName,
      product: iconName,
      status: index < 2 ? 'NEW' : 'SEEN',
      updatedAt: new Date(timeOn(addDays(today, -index - 1), 17)).toISOString(),
    };
  });
