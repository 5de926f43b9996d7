/*
 * Gives the translation key of each section's title; the Record over SectionName makes the
 * compiler ask for an entry when a section is added.
 */
import type { TranslationKey } from '@/languages';
import type { SectionName } from '@/store/types';

export const sectionTitles: Readonly<Record<SectionName, TranslationKey>> = {
  exemptions: 'fendra_app.tax_declaration.hra',
  otherIncomes: 'fendra_app.tax_declaration.other_income',
  deduction80C: 'fendra_app.tax_declaration.income_from_other_source',
  otherDeductions: 'fendra_app.tax_declaration.other_deductions',
  previousIncomes: 'fendra_app.tax_declaration.add_income_from_previous_employer',
};
