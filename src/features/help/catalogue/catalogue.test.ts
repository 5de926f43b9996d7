/*
 * Checks that the catalogue's tables fit together. Issue names, answers and the help desk's tags
 * stand in separate tables joined only by equal strings, so a key renamed in one of them is
 * noticed here. The tests go down from module to category to question to answer lines, and then
 * back from a ticket's tag to the module and issue. The last test feeds actions to the real
 * reducer and looks at which modules the resulting state offers.
 */
import { resetLanguage, setBaseLanguage } from '@/languages';
import { tables } from '@/languages/catalogue';
import { rootReducer } from '@/store';
import { CUSTOM_FIELDS_OBJ } from '../desk/account';
import { ISSUE_WITH_SUB_TYPE_MAP, issueTypeOf } from '../desk/issueTypes';
import { MODULES } from '../modules';
import {
  findOfferedModules,
  getCategoriesByModule,
  getCategoryAndSubCategory,
  getIssueDropdown,
  getModulesTranslated,
  getSubCategoriesByModule,
  getSubCategoryDetailByModule,
  getTranslatedSubModule,
  returnTranslatedStatus,
} from '.';

const modules = Object.values(MODULES);

test('every issue can be filed, every category has questions, and every question an answer', () => {
  const questions = modules.flatMap((module) =>
    getCategoriesByModule(module).flatMap(({ key: category }) => {
      const found = getSubCategoriesByModule(module, category);
      // The category stands on both sides so that a failure names it; a bare boolean wouldn't tell
      // which one has no questions.
      expect([category, found.length > 0]).toEqual([category, true]);
      return found.map(({ key, text }) => ({ key, text, lines: getSubCategoryDetailByModule(module, category, key) }));
    }),
  );
  // Login has 3, Profile 1, Attendance 17, Leaves 4 and Troubleshoot 3. A new question needs a new
  // total here.
  expect(questions).toHaveLength(28);
  for (const { key, text, lines } of questions) {
    expect([key, lines.length > 0]).toEqual([key, true]);
    // Full translation keys begin with this word, so a text that contains it is a key shown in
    // place of its translation.
    expect([text, ...lines].join()).not.toContain('fendra_app');
  }
  for (const module of modules) {
    const names = Object.values(ISSUE_WITH_SUB_TYPE_MAP[module]!).map(({ name }) => name);
    // Sorted because the two tables list the attendance issues in different orders; only the names
    // have to agree.
    expect(getIssueDropdown(module).map(({ key }) => key).sort()).toEqual(names.sort());
  }
  // Three steps and an end are joined into a single string, hence one line.
  expect(getSubCategoryDetailByModule('Attendance', 'Marking Attendance', 'sites_not_found')).toHaveLength(1);
  // The category does have answers, but under another module, so the module's own issue list must
  // hold them back.
  expect(getSubCategoriesByModule('Leaves', 'Marking Attendance')).toEqual([]);
});

test.each([...tables.keys()])('in %s no two questions of a category read the same', async (code) => {
  await setBaseLanguage(code);
  for (const module of modules)
    for (const { key: category } of getCategoriesByModule(module)) {
      const questions = getSubCategoriesByModule(module, category).map(({ text }) => text);
      expect([category, new Set(questions).size]).toEqual([category, questions.length]);
    }
  resetLanguage();
});

test("a ticket's issue is read back from its tag", () => {
  const read = (value: string) =>
    getCategoryAndSubCategory({ id: 1, status: 'open', custom_fields: [{ id: CUSTOM_FIELDS_OBJ.ISSUE_TYPE.id, value }] });
  for (const module of modules)
    for (const { key, text } of getIssueDropdown(module)) {
      // The tag "attendance__marking_attendance" is read as "attendance" and "marking attendance",
      // which find their texts only because the lookup ignores case.
      const { category, subCategory } = read(issueTypeOf(module, key)!.tag);
      expect([getModulesTranslated(category), getTranslatedSubModule(category, subCategory)]).toEqual([module, text]);
    }
  // Single underscores don't split a tag, so the whole of it becomes the category.
  expect(read('call_request')).toEqual({ category: 'call_request', subCategory: '' });
  expect(getCategoryAndSubCategory({ id: 1, status: 'open' })).toEqual({ category: '', subCategory: '' });
  expect(getModulesTranslated('salary')).toBe('salary');
  expect(['OPEN', 'closed', 'pending'].map(returnTranslatedStatus)).toEqual(['Open', 'Solved', 'pending']);
});

test.each([
  ['nobody in particular', [], true, ['Login', 'Profile', 'Troubleshoot']],
  ['who sees logs', ['ZELVORA_BUSINESS_LOGS:LOGS'], true, ['Login', 'Profile', 'Troubleshoot', 'Attendance']],
  ['who takes leaves', ['ZELVORA_BUSINESS_TAVREL:LEAVE'], true, ['Login', 'Profile', 'Troubleshoot', 'Attendance', 'Leaves']],
  ['whose leaves are kept elsewhere', ['ZELVORA_BUSINESS_TAVREL:LEAVE'], false, ['Login', 'Profile', 'Troubleshoot', 'Attendance']],
])('%s is offered what they can use', (_, rights, isLeaveMgmtEnabled, offered) => {
  const permissions = Object.fromEntries(rights.map((right) => [right, { 'org-demo': true }]));
  const state = [
    { type: 'USER_DATA', key: 'user', payload: { orgId: 'org-demo', permissions } } as const,
    { type: 'LEAVE_CONFIG', payload: { isLeaveMgmtEnabled } } as const,
  ].reduce(rootReducer, rootReducer(undefined, { type: 'LOGOUT' }));
  expect(findOfferedModules(state)).toEqual(offered);
});
