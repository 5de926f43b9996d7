/*
 * Supplies three sample tickets of one requester and the shapes that tickets have when created and
 * when stored. Each seed holds only what differs between tickets; `seedTickets` adds the shared
 * parts and dates them relative to the day it is given, so they keep their age whenever they are
 * built. The ids of the custom fields come from the settings, as text, and are turned into numbers
 * both when writing and when looking one up.
 */
import { sandboxValues as settings } from '../../src/platform/config/keys';
import { addDays, timeOn, type Day } from './days';
import { orgName } from './ids';

export interface NewTicket {
  status: string;
  tags: string[];
  subject: string;
  requester: { name: string; email: string };
  comment: { body: string };
  custom_fields: { id: number; value: string }[];
}

export interface Ticket extends NewTicket {
  id: number;
  created_at: string;
  satisfaction_rating: { score: 'unoffered' | 'good' | 'bad'; comment?: string };
}

/**
 * Gives undefined when the ticket has no field with the configured id. Without `Number` the strict
 * comparison would fail, as the setting is text.
 */
export const employeeCodeOf = ({ custom_fields: fields }: NewTicket) =>
  fields.find(({ id }) => id === Number(settings.ZENDESK_FIELD_EMPLOYEE_CODE))?.value;

/**
 * The rating's score and comment lie flat in a seed and may be left out; a missing score becomes
 * 'unoffered'.
 */
type Seed = Pick<Ticket, 'id' | 'status'> & Partial<Ticket['satisfaction_rating']> & { tag: string; issue: string; daysAgo: number };

/** Asha's. */
const seeds: Seed[] = [
  { id: 9001, status: 'open', tag: 'attendance__adding_log', issue: 'Attendance:Adding Log', daysAgo: 1 },
  { id: 9002, status: 'solved', tag: 'leaves__apply_leaves', issue: 'Leaves:Apply leaves', daysAgo: 9 },
  { id: 9003, status: 'closed', tag: 'profile__other', issue: 'Profile:Other', daysAgo: 40, score: 'good' },
];

/**
 * With 10 February as today, `daysAgo: 9` dates the ticket 1 February. The issue's tag is used
 * twice, in `tags` and as the issue type field, so both agree.
 */
export const seedTickets = (today: Day): Ticket[] =>
  seeds.map(({ id, status, tag, issue, daysAgo, score = 'unoffered' }) => ({
    id,
    status,
    tags: [tag, 'emp_app_H&S', settings.ENV],
    subject: `[TEST:${settings.ENV}]${issue} Query: ${orgName}`,
    created_at: new Date(timeOn(addDays(today, -daysAgo), 11)).toISOString(),
    requester: { name: 'Asha Rao', email: 'asha@demo.invalid' },
    comment: { body: 'Please look into this.' },
    custom_fields: [
      { id: Number(settings.ZENDESK_FIELD_EMAIL), value: 'asha@demo.invalid' },
      { id: Number(settings.ZENDESK_FIELD_EMPLOYEE_CODE), value: 'emp-asha' },
      { id: Number(settings.ZENDESK_FIELD_ISSUE_TYPE), value: tag },
    ],
    satisfaction_rating: { score },
  }));
