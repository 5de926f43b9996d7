/*
 * Turns the service's declaration record into the section shapes that forms and drafts work with.
 * declaredIn is the way in: it lets isApproved decide which amounts count and passes the answer to
 * the reader of the section. Once approved, the declared amounts are looked for in fields of their
 * own, and otherwise in the plain ones. Missing amounts become 0 and missing texts "", while
 * itemsOf, rentOf and previousIncomeOf give the record's own values without such defaults.
 */
import { readDate, toDay } from '@/services/dates';
import { listIn } from '@/services/requests';
import type {
  Amount,
  Declaration,
  Declared,
  DeclaredIncome,
  DeclaredRent,
  PreviousAmount,
  PreviousIncomeRecord,
  RentRecord,
  SectionName,
  Sections,
  TaxItem,
} from '@/store/types';

/** Where the declared amounts stand once they are approved. */
const previousIncomesDeclaredField = {
  netTaxableIncome: 'declaredNetTaxableIncome',
  PF: 'declaredPF',
  PT: 'declaredPT',
  TDS: 'declaredTDS',
  ESI: 'declaredESI',
} as const satisfies Record<PreviousAmount, string>;

/**
 * Taken from the table above, so an amount added there is also read, checked and converted for
 * sending.
 */
export const previousAmounts = Object.keys(previousIncomesDeclaredField) as PreviousAmount[];

const categoriesOf = ({ deductions }: Declaration, group: string) =>
  listIn(listIn(deductions).find(({ internalName }) => internalName === group)?.categories);

const listOf = {
  exemptions: ({ exemptions }: Declaration) => listIn(exemptions),
  otherIncomes: ({ otherIncomes }: Declaration) => listIn(otherIncomes),
  deduction80C: (declaration: Declaration) => categoriesOf(declaration, '80C'),
  otherDeductions: (declaration: Declaration) => categoriesOf(declaration, 'OTHER_DEDUCTIONS'),
};

/** What the service holds of a section, by name. */
export const itemsOf = (section: keyof typeof listOf, declaration: Declaration): Partial<Record<string, TaxItem>> =>
  Object.fromEntries(listOf[section](declaration).map((item) => [item.internalName, item]));

/**
 * The rent is the first metaData entry of the HRA item; without one, an empty record stands in.
 */
export const rentOf = ({ exemptions }: Declaration): RentRecord =>
  listIn(listIn(exemptions).find(({ internalName }) => internalName === 'HRA')?.metaData)[0] ?? {};

export const previousIncomeOf = ({ previousIncomes }: Declaration): PreviousIncomeRecord => listIn(previousIncomes)[0] ?? {};

/**
 * With a value of 4000 and a declaredAmount of 5000, an approved item gives 5000 and a pending one
 * 4000. An approved item without a declaredAmount falls back to 4000, but a declared 0 is kept.
 */
const declaredAmount = (isApproved: boolean, { value, declaredAmount: declared }: Partial<TaxItem> = {}): Declared => ({
  value: (isApproved ? declared : undefined) ?? value ?? 0,
});

function declaredItems(section: keyof typeof listOf, declaration: Declaration, isApproved: boolean) {
  const items = listOf[section](declaration);
  return Object.fromEntries(items.map((item) => [item.internalName, declaredAmount(isApproved, item)]));
}

function declaredRent(declaration: Declaration, isApproved: boolean): DeclaredRent {
  // The declared rent is split off so that it isn't spread into the draft and sent back as a field
  // of its own.
  const { declaredmonthlyRental: declared, ...rent } = rentOf(declaration);
  return {
    ...rent,
    address: rent.address ?? '',
    isMetro: rent.isMetro ?? '',
    monthlyRental: (isApproved ? declared : undefined) ?? rent.monthlyRental ?? 0,
    landLordName: rent.landLordName ?? '',
    landLordPan: rent.landLordPan ?? '',
    fromMonth: rent.fromMonth ?? '',
    toMonth: rent.toMonth ?? '',
  };
}

function declaredIncome(declaration: Declaration, isApproved: boolean): DeclaredIncome {
  const income = previousIncomeOf(declaration);
  // Cuts a date down to its day, which is the form hasWrongDates compares; a date that can't be
  // read becomes "".
  const dayOf = (text?: string) => {
    const date = readDate(text);
    return date ? toDay(date) : '';
  };
  const amountOf = (name: PreviousAmount) =>
    (isApproved ? income[previousIncomesDeclaredField[name]] : undefined) ?? income[name] ?? 0;
  return {
    startDate: dayOf(income.startDate),
    endDate: dayOf(income.endDate),
    employerName: income.employerName ?? '',
    ...(Object.fromEntries(previousAmounts.map((name) => [name, amountOf(name)])) as Record<PreviousAmount, Amount>),
  };
}

type Reader<Section> = (declaration: Declaration, isApproved: boolean) => Section;

const readers: { [Name in SectionName]: Reader<Sections[Name]> } = {
  exemptions(declaration, isApproved) {
    // An item the record lacks is undefined here, and declaredAmount turns that into { value: 0 },
    // so the section has both items in any case.
    const { LTA, OTHER_EXEMPTIONS } = itemsOf('exemptions', declaration);
    return {
      HRA: { meta: declaredRent(declaration, isApproved) },
      LTA: declaredAmount(isApproved, LTA),
      OTHER_EXEMPTIONS: declaredAmount(isApproved, OTHER_EXEMPTIONS),
    };
  },
  otherIncomes: (...record) => declaredItems('otherIncomes', ...record),
  deduction80C: (...record) => declaredItems('deduction80C', ...record),
  otherDeductions: (...record) => declaredItems('otherDeductions', ...record),
  // A list of exactly one income, even when the record has none, which is why callers can take the
  // first entry unchecked.
  previousIncomes: (...record) => [declaredIncome(...record)],
};

const statusFields = {
  exemptions: 'exemptionStatus',
  otherIncomes: 'otherIncomesStatus',
  deduction80C: 'deductions80cStatus',
  otherDeductions: 'otherDeductionsStatus',
  previousIncomes: 'previousIncomesStatus',
} as const satisfies Record<SectionName, keyof Declaration>;

/** What a section without a status counts as: the forms take it for approved, a new draft for pending. */
type MissingStatus = 'APPROVED' | 'PENDING';

/**
 * An empty status counts as missing too, because of ||. Any other text than "APPROVED" means not
 * approved, whatever the default is.
 */
export const isApproved = (section: SectionName, declaration: Declaration, missing: MissingStatus = 'APPROVED') =>
  (declaration[statusFields[section]] || missing) === 'APPROVED';

/** What was declared in a section, as the service holds it. */
export const declaredIn = <Name extends SectionName>(
  section: Name,
  declaration: Declaration,
  missing?: MissingStatus,
): Sections[Name] => readers[section](declaration, isApproved(section, declaration, missing));
