/*
 * Finds what is wrong with a declaration: months or dates in the wrong order, a malformed tax
 * number, empty fields and amounts that can't be read. The small predicates judge one record and
 * also serve the rent form. findFaults applies them to the values a form would show and gathers
 * the texts by section, leaving out sections without any.
 */
import { readAmount } from '@/services/formatters/amount';
import type { Amount, Declaration, Declared, Draft, SectionName } from '@/store/types';
import {
  Deductions80CDisplay,
  hraField,
  OtherDeductionsDisplay,
  OtherExemptionsDisplay,
  OtherIncomeDisplay,
  PreviousIncomesDisplay,
  type DeclarableItem,
} from '../items';
import { shownIn } from './draft';
import { previousAmounts } from './sections';

/** The tax number of a person. */
const REGEX_PAN_NUMBER = /^[a-z]{5}\d{4}[a-z]$/i;

export const warnings = {
  months: 'to month should not be before from month',
  pan: 'Please enter valid PAN card number',
  dates: 'end date should not be before start date',
};

/**
 * Comparing strings is enough, since year-first months and days sort by time: "2026-05" comes
 * before "2026-06". Equal values pass, and so does a missing value on either side.
 */
const isBefore = (last: string, first: string) => last !== '' && last < first;

export const hasWrongPan = ({ landLordPan }: { landLordPan: string }) =>
  landLordPan !== '' && !REGEX_PAN_NUMBER.test(landLordPan);
export const hasWrongMonths = ({ fromMonth, toMonth }: { fromMonth: string; toMonth: string }) => isBefore(toMonth, fromMonth);
export const hasWrongDates = ({ startDate, endDate }: { startDate: string; endDate: string }) => isBefore(endDate, startDate);

export const isNoNumber = (amount: Amount) => readAmount(amount) === undefined;

/** The captions of empty fields, and of amounts that aren't numbers. */
const unusable = (items: readonly DeclarableItem[], values: object, amounts: readonly string[]) =>
  items
    .filter(({ name }) => {
      // An empty amount passes because it reads as 0. Among the other fields only "" counts as
      // empty, so a false for isMetro is a valid answer.
      const value = (values as Record<string, unknown>)[name];
      return amounts.includes(name) ? isNoNumber(value as Amount) : value === '';
    })
    .map(({ caption }) => caption);

const noNumbers = (items: readonly DeclarableItem[], section: object = {}) => {
  const declared = section as Partial<Record<string, Declared>>;
  // An item the section lacks is taken as 0 and passes; a section that was never edited is {} and
  // so has no faults here.
  return items.filter(({ name }) => isNoNumber(declared[name]?.value ?? 0)).map(({ caption }) => caption);
};

const when = (isSo: boolean, text: string) => (isSo ? [text] : []);

export interface Fault {
  section: SectionName;
  /** Warnings, and captions of the fields that lack something. */
  texts: string[];
}

/**
 * Everything that keeps a declaration from being saved, in all sections. Only edited sections have to be complete, but
 * dates and the tax number are checked in every one.
 */
export function findFaults(edits: Draft, held: Declaration): Fault[] {
  // The raw draft tells which sections were edited, while shownIn below falls back to the held
  // record, so order and tax number are checked even without an edit.
  const draft = edits.declaration;
  const rent = shownIn('exemptions', edits, held).HRA.meta;
  const [income] = shownIn('previousIncomes', edits, held);
  const texts: Record<SectionName, string[]> = {
    exemptions: [
      ...when(hasWrongMonths(rent), warnings.months),
      ...when(hasWrongPan(rent), warnings.pan),
      ...(draft.exemptions ? unusable(hraField, rent, ['monthlyRental']) : []),
      ...noNumbers(OtherExemptionsDisplay, draft.exemptions),
    ],
    otherIncomes: noNumbers(OtherIncomeDisplay, draft.otherIncomes),
    deduction80C: noNumbers(Deductions80CDisplay, draft.deduction80C),
    otherDeductions: noNumbers(OtherDeductionsDisplay, draft.otherDeductions),
    previousIncomes: [
      ...when(hasWrongDates(income), warnings.dates),
      ...(draft.previousIncomes ? unusable(PreviousIncomesDisplay, income, previousAmounts) : []),
    ],
  };
  return (Object.keys(texts) as SectionName[])
    .filter((section) => texts[section].length > 0)
    .map((section) => ({ section, texts: texts[section] }));
}
