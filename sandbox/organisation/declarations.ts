/*
 * Builds the tax declarations that the demo starts with, in a Map keyed by employee and financial
 * year. Each begins as the blank form of a regime, with items taken from the app's own display
 * lists; the two sample forms then fill in amounts by internal name. A financial year runs from
 * April to March and is written like "2026-2027", a shape that `monthsOf` cuts apart by position.
 */
import { Deductions80CDisplay, OtherDeductionsDisplay, OtherIncomeDisplay } from '../../src/features/tax/items';
import type { Declaration, Regime, TaxDeclarationRecord, TaxItem } from '../../src/store/types';
import type { FormFile } from '../http/form';
import type { Day } from './days';

/**
 * Required reaches only one level down, so the inner declaration needs its own.
 */
export interface TaxDeclaration extends Required<TaxDeclarationRecord> {
  declaration: Required<Declaration>;
}

export interface Proof extends FormFile {
  /** The declaration that it belongs to, as `declarationKey` has it. */
  declaration: string;
  /** `internalName` of the item that the document proves. */
  item: string;
}

/** The first of the two calendar years that a financial year is made of. */
const firstYearOf = (day: Day) => Number(day.slice(0, 4)) - (day.slice(5, 7) < '04' ? 1 : 0);
/**
 * A month before "04" belongs to the year that began in the April before: 2027-02-10 gives
 * "2026-2027", and with `back` 1 "2025-2026".
 */
export const financialYearOf = (day: Day, back = 0) => `${firstYearOf(day) - back}-${firstYearOf(day) - back + 1}`;

/**
 * The one place that sets the form of the key, such as "emp-asha 2026-2027". Seeds and proofs have
 * to agree on it.
 */
export const declarationKey = (empId: string, year: string) => `${empId} ${year}`;

/** -1 for no limit. */
const limits: Partial<Record<string, number>> = {
  INTEREST_PAID_ON_HOUSING_LOAN_FOR_A_SELF_OCCUPIED_PROPERTY: 200000,
  INTEREST_PAID_ON_HOUSING_LOAN_FOR_A_LET_OUT_PROPERTY: -1,
  ADDITIONAL_DEDUCTION_OF_INTEREST_PAYMENT_ON_HOME_LOAN: 150000,
  NPS: 50000,
  MEDICAL_INSURANCE_PREMIUM_SELF_SPOUSE_CHILDREN: 25000,
  MEDICAL_INSURANCE_PREMIUM_PARENTS: 25000,
  INTEREST_ON_EDUCATION_LOAN: -1,
  DISABILITY: 75000,
};

/**
 * An item without an entry in `limits` gets an undefined `maxValue`, which differs from the -1 of
 * an item known to have no limit.
 */
const toItem = ({ name }: { name: string }): TaxItem => ({ internalName: name, value: 0, maxValue: limits[name] });

/**
 * Makes new arrays and items on each call, so that amounts set in one declaration don't show up in
 * another. The order of the two deduction groups matters, because the samples below reach them by
 * index.
 */
export const newDeclaration = (regime: Regime): TaxDeclaration => ({
  selectedRegimeName: { internalName: regime, displayName: regime === 'OLD_REGIME' ? 'Old Regime' : 'New Regime' },
  isProofSubmissionOpen: regime === 'OLD_REGIME',
  declaration: {
    exemptionStatus: 'PENDING',
    otherIncomesStatus: 'PENDING',
    deductions80cStatus: 'PENDING',
    otherDeductionsStatus: 'PENDING',
    previousIncomesStatus: 'PENDING',
    exemptions: [],
    otherIncomes: OtherIncomeDisplay.map(toItem),
    deductions: [
      { internalName: '80C', categories: Deductions80CDisplay.map(toItem) },
      { internalName: 'OTHER_DEDUCTIONS', categories: OtherDeductionsDisplay.map(toItem) },
    ],
    previousIncomes: [],
  },
});

const rent = { address: '101 Lake Road, Bengaluru', isMetro: true, landLordName: 'Suresh Kumar', landLordPan: 'ABCDE1234F' };

/**
 * "2026-2027" gives 2026-04 and 2027-03.
 */
const monthsOf = (year: string) => ({ fromMonth: `${year.slice(0, 4)}-04`, toMonth: `${year.slice(5)}-03` });

/**
 * Changes the items in place. An item that `amounts` doesn't name stays as it is, since
 * Object.assign skips undefined; a name that no item has is dropped without an error.
 */
function setAmounts(items: TaxItem[], amounts: Record<string, Partial<TaxItem>>) {
  for (const item of items) Object.assign(item, amounts[item.internalName]);
}

/** Waits for approval. */
function openDeclaration(year: string): TaxDeclaration {
  const open = newDeclaration('OLD_REGIME');
  const { exemptions, otherIncomes, deductions } = open.declaration;
  exemptions.push({ internalName: 'HRA', metaData: [{ ...rent, ...monthsOf(year), monthlyRental: 9000 }] });
  exemptions.push({ internalName: 'LTA', value: 0 }, { internalName: 'OTHER_EXEMPTIONS', value: 2000 });
  setAmounts(otherIncomes, { INCOME_FROM_OTHER_SOURCES: { value: 2500 } });
  // Index 0 is the 80C group and index 1 the other deductions, as `newDeclaration` lays them out.
  setAmounts(deductions[0].categories!, { LIFE_INSURANCE_PREMIUM: { value: 12000 }, PPF: { value: 30000 } });
  setAmounts(deductions[1].categories!, { NPS: { value: 6000 } });
  return open;
}

/** Less was approved than declared. */
function approvedDeclaration(year: string): TaxDeclaration {
  const approved = newDeclaration('OLD_REGIME');
  const { exemptions, otherIncomes, deductions, previousIncomes } = approved.declaration;
  const months = monthsOf(year);
  approved.isProofSubmissionOpen = false;
  // Finds the status fields by the end of their name, so one added to the form later is approved
  // here too.
  for (const status of Object.keys(approved.declaration).filter((field) => field.endsWith('Status')))
    Object.assign(approved.declaration, { [status]: 'APPROVED' });
  // `value` and `monthlyRental` hold what was approved, the declared fields what was asked for: a
  // rent of 8000 out of 8500, for instance.
  exemptions.push(
    { internalName: 'HRA', metaData: [{ ...rent, ...months, monthlyRental: 8000, declaredmonthlyRental: 8500 }] },
    { internalName: 'LTA', value: 10000, declaredAmount: 12000 },
  );
  setAmounts(otherIncomes, { INCOME_FROM_OTHER_SOURCES: { value: 1800, declaredAmount: 1800 } });
  setAmounts(deductions[0].categories!, {
    LIFE_INSURANCE_PREMIUM: { value: 10000, declaredAmount: 12000 },
    PPF: { value: 150000, declaredAmount: 150000 },
  });
  setAmounts(deductions[1].categories!, { NPS: { value: 4000, declaredAmount: 5000 } });
  // The earlier job fills just the first month of the year. That month is April, so day 30 is its
  // real end.
  previousIncomes.push({
    startDate: `${months.fromMonth}-01`,
    endDate: `${months.fromMonth}-30`,
    employerName: 'Orchid Services',
    netTaxableIncome: 14000, PF: 1800, PT: 200, TDS: 0, ESI: 0,
    declaredNetTaxableIncome: 15000, declaredPF: 1800, declaredPT: 200, declaredTDS: 0, declaredESI: 0,
  });
  return approved;
}

/** Whoever isn't named here still has to choose a regime. */
export function seedDeclarations(today: Day) {
  // The keys follow the day of seeding, so the samples sit in the current and the previous
  // financial year whenever the sandbox starts.
  const [thisYear, lastYear] = [financialYearOf(today), financialYearOf(today, 1)];
  return new Map([
    [declarationKey('emp-asha', thisYear), openDeclaration(thisYear)],
    [declarationKey('emp-asha', lastYear), approvedDeclaration(lastYear)],
    [declarationKey('emp-ravi', lastYear), newDeclaration('NEW_REGIME')],
  ]);
}
