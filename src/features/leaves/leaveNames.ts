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

/** The same, and the comp-off too. */
export const renderTranslationTypeLeave = (name: string, translate: Translate): string =>
  name.toLowerCase() === 'comp-off'
    ? translate('fendra_app.team_page.leave_approval.comp_off')
    : translateLeaveName(name, translate);
