import { setKeyTranslate } from '@/languages';
import { valueIn } from '../desk/ticketFields';
import { MODULES } from '../modules';
import type { Entry, SupportTicket } from '../types';
import { answers, issues, type HelpText, type Steps } from './tables';

export { findOfferedModules, useOfferedModules } from './offeredModules';

/**
 * Modules, issues and questions have keys that are the same in every language. These functions give the texts of the
 * current language. A component that shows them also calls `useTranslate()`, which draws it again after a change of
 * language.
 */

const textOf = (key: HelpText) => setKeyTranslate(`fendra_app.helpAndSupport.${key}`);

const isSame = (one: string, other: string) => one.toLowerCase() === other.toLowerCase();

const moduleKeys = Object.keys(issues) as (keyof typeof MODULES)[];
const findModule = (module: string) => moduleKeys.find((key) => isSame(key, module));

/** A module's name; any other word comes back as it is. */
export function getModulesTranslated(module: string): string {
  const found = findModule(module);
  return found ? textOf(found.toLowerCase() as HelpText) : module;
}

/** What a ticket about the module can be about, "Other" last. */
export function getIssueDropdown(module: string): Entry[] {
  const found = findModule(module);
  return found ? Object.entries(issues[found]).map(([key, text]) => ({ key, text: textOf(text!) })) : [];
}

export const getCategoriesByModule = (module: string) => getIssueDropdown(module).filter(({ key }) => key !== 'Other');

export const getTranslatedSubModule = (module: string, category: string) =>
  getIssueDropdown(module).find(({ key }) => isSame(key, category))?.text;

const questionsOf = (module: string, category: string) =>
  getCategoriesByModule(module).some(({ key }) => key === category) ? (answers[category] ?? {}) : {};

/** The questions of a category. */
export const getSubCategoriesByModule = (module: string, category: string): Entry[] =>
  Object.keys(questionsOf(module, category)).map((key) => ({ key, text: getQuestion(key) }));

export const getQuestion = (key: string) => textOf(key as HelpText);

const joinSteps = ({ steps, end }: Steps) => steps.map(textOf).join('\n ') + (end ? `\n${textOf(end)}` : '');

/** The lines of an answer; none for a question that the category lacks. */
export const getSubCategoryDetailByModule = (module: string, category: string, question: string): string[] =>
  (questionsOf(module, category)[question as HelpText] ?? []).map((line) => (typeof line === 'string' ? textOf(line) : joinSteps(line)));

export function returnTranslatedStatus(status: string): string {
  if (isSame(status, 'open')) return textOf('open');
  return ['solved', 'closed'].includes(status.toLowerCase()) ? textOf('solved') : status;
}

/** What a ticket is about, from its issue type and in lower case; "" for what the type doesn't say. */
export function getCategoryAndSubCategory(ticket: SupportTicket) {
  const [category = '', subCategory = ''] = valueIn(ticket, 'ISSUE_TYPE').split('__');
  return { category, subCategory: subCategory.replaceAll('_', ' ') };
}
