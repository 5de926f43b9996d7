import { readAmount } from '@/services/formatters/amount';
import type { Declaration, Declared, Draft, Edit, SectionName, Sections } from '@/store/types';
import { declaredIn, previousAmounts } from './sections';

let drafts = 0;
export const emptyDraft = (financialYear: string): Draft => ({
  id: ++drafts,
  financialYear,
  taxRegime: 'OLD_REGIME',
  declaration: {},
});

/** What a form shows, and what is saved: the edits where the section has some, else what the service holds. */
export const shownIn = <Name extends SectionName>(section: Name, { declaration }: Draft, held: Declaration): Sections[Name] =>
  (declaration[section] as Sections[Name] | undefined) ?? declaredIn(section, held);

const sectionOf = ({ type }: Edit): SectionName =>
  type === 'HRA' || type === 'LTA' || type === 'OTHER_EXEMPTIONS' ? 'exemptions' : type;

function change(section: Sections[SectionName], { type, field = type, value }: Edit): unknown {
  if (Array.isArray(section)) return [{ ...section[0], [field]: value }];
  if (type === 'HRA') return { ...section, HRA: { meta: { ...(section as Sections['exemptions']).HRA.meta, [field]: value } } };
  return { ...section, [field]: { value } };
}

/** The draft after an edit. The first edit of a section copies the section from the service's record. */
export function editDraft(draft: Draft, held: Declaration, edit: Edit): Draft {
  const name = sectionOf(edit);
  const section = draft.declaration[name] ?? declaredIn(name, held, 'PENDING');
  const others = (draft.edits ?? []).filter(({ type, field }) => type !== edit.type || field !== edit.field);
  return { ...draft, declaration: { ...draft.declaration, [name]: change(section, edit) }, edits: [...others, edit] };
}

/** The same edits on the record as it is now: somebody's other window may have saved since. */
export const renewDraft = (draft: Draft, held: Declaration): Draft =>
  (draft.edits ?? []).reduce<Draft>((renewed, edit) => editDraft(renewed, held, edit), { ...draft, declaration: {} });

const toNumbers = <Fields extends object>(fields: Fields, names: readonly (keyof Fields)[]) => ({
  ...fields,
  ...Object.fromEntries(names.map((name) => [name, readAmount(fields[name] as string)])),
});

const sentItems = (items: Record<string, Declared> = {}) =>
  Object.fromEntries(Object.entries(items).map(([name, item]) => [name, toNumbers(item, ['value'])]));

/** What is sent: one flat record. Two sections have an item "OTHER_DEDUCTIONS", and the later one counts. */
export function toBody({ taxRegime, declaration }: Draft, financialYear: string) {
  const { exemptions, otherIncomes, deduction80C, otherDeductions, previousIncomes } = declaration;
  const { HRA, ...otherExemptions } = exemptions ?? {};
  return {
    financialYear,
    taxRegime,
    declaration: {
      ...(HRA && { HRA: { meta: toNumbers(HRA.meta, ['monthlyRental']) } }),
      ...sentItems(otherExemptions),
      ...sentItems(otherIncomes),
      ...sentItems(deduction80C),
      ...sentItems(otherDeductions),
      ...(previousIncomes && { previousIncomes: previousIncomes.map((income) => toNumbers(income, previousAmounts)) }),
    },
  };
}

/** What a save of the same sections would send if nothing but the record itself were in them. */
export const heldBody = (draft: Draft, held: Declaration, financialYear: string) => {
  const sections = (Object.keys(draft.declaration) as SectionName[]).map((name) => [name, declaredIn(name, held, 'PENDING')]);
  return toBody({ ...draft, declaration: Object.fromEntries(sections) }, financialYear);
};
