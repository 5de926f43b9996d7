import type { Translate, TranslationKey } from '@/languages';

const names = new Map<string, TranslationKey>([
  ['annual leaves', 'fendra_app.leaves.annual_leaves'],
  ['sick leaves', 'fendra_app.leaves.sick_leaves'],
  ['casual leaves', 'fendra_app.leaves.casual_leaves'],
]);

/** What the service calls a leave type, in the person's language where there is a word for it. */
export function translateLeaveName(name: string, translate: Translate): string {
  const key = names.get(name.toLowerCase());
  return key ? translate(key) : name;
}

const otherDays = new Map<string, (translate: Translate) => string>([
  ['comp-off', (translate) => translate('fendra_app.team_page.leave_approval.comp_off')],
  ['comp off', (translate) => translate('fendra_app.tavrel_and_shifts.comp_off').toLowerCase()],
  ['weekly off', (translate) => translate('fendra_app.login_status.weekly_off').toLowerCase()],
  ['rest day', (translate) => translate('fendra_app.login_status.rest_day').toLowerCase()],
]);

/** The same, and the other days off too. */
export const renderTranslationTypeLeave = (name: string, translate: Translate): string =>
  otherDays.get(name.toLowerCase())?.(translate) ?? translateLeaveName(name, translate);
