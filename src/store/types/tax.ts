/** An amount of a declaration as the service holds it. */
export interface TaxItem {
  internalName: string;
  /** What was declared; once the section is approved, what was approved. */
  value?: number | null;
  /** What was declared, once the section is approved. */
  declaredAmount?: number | null;
  /** -1 for no limit. */
  maxValue?: number | null;
}

export interface Rent {
  address: string;
  /** "" while nothing is chosen. */
  isMetro: boolean | '';
  monthlyRental: number;
  landLordName: string;
  landLordPan: string;
  /** "YYYY-MM", as is `toMonth`. */
  fromMonth: string;
  toMonth: string;
}

/** Spelt so. */
export type RentRecord = Partial<Rent> & { declaredmonthlyRental?: number };

export interface PreviousIncome {
  startDate: string;
  endDate: string;
  employerName: string;
  netTaxableIncome: number;
  PF: number;
  PT: number;
  TDS: number;
  ESI: number;
}

/** Once approved, each amount has a second one beside it, such as `declaredPF`. */
export type PreviousIncomeRecord = Partial<PreviousIncome> & Partial<Record<`declared${string}`, number>>;

export interface Declaration {
  exemptions?: (TaxItem & { metaData?: RentRecord[] })[];
  otherIncomes?: TaxItem[];
  deductions?: { internalName: '80C' | 'OTHER_DEDUCTIONS'; categories?: TaxItem[] }[];
  previousIncomes?: PreviousIncomeRecord[];
  /** "APPROVED", "PENDING" or another word: only the first changes anything. */
  exemptionStatus?: string;
  otherIncomesStatus?: string;
  deductions80cStatus?: string;
  otherDeductionsStatus?: string;
  previousIncomesStatus?: string;
}

export type Regime = 'OLD_REGIME' | 'NEW_REGIME';

export interface TaxDeclarationRecord {
  selectedRegimeName?: { internalName: Regime; displayName: string };
  isProofSubmissionOpen?: boolean;
  declaration?: Declaration;
}

/** The window in which the old regime can be declared; its dates are UTC. */
export interface OldRegimeEligibility {
  enabled?: boolean;
  /** "OPEN" or "CLOSE". */
  status?: string;
  startDate?: string;
  endDate?: string;
  nextDate?: string;
}

/** A declared item with the proofs handed in for it. */
export interface DeclaredTaxItem {
  id: string;
  internalName: string;
  displayName: string;
  sectionName: string;
  sectionDisplayName: string;
  status: string;
  value?: number;
  declaredAmount?: number;
  /** Of an earlier employer. */
  netTaxableIncome?: number;
  declaredNetTaxableIncome?: number;
  /** Of a rent. */
  metaData?: { monthlyRental?: number; declaredmonthlyRental?: number }[];
  fileURI?: { signedUrl?: string }[];
}

export interface DeclaredTaxes {
  declaration?: DeclaredTaxItem[];
}

/** Rupees as the service sent them, or what was typed. */
export type Amount = number | string;

export interface Declared {
  value: Amount;
}

export type PreviousAmount = 'netTaxableIncome' | 'PF' | 'PT' | 'TDS' | 'ESI';

export type DeclaredRent = Omit<Rent, 'monthlyRental'> & { monthlyRental: Amount };
export type DeclaredIncome = Omit<PreviousIncome, PreviousAmount> & Record<PreviousAmount, Amount>;

/**
 * What a person declares, section by section. Amounts stay as they were typed until they are sent. The types ask for all
 * that a new section needs but two: its form in `DeclarationDetails`, and its place in what `toBody` sends.
 */
export interface Sections {
  exemptions: { HRA: { meta: DeclaredRent }; LTA: Declared; OTHER_EXEMPTIONS: Declared };
  otherIncomes: Record<string, Declared>;
  deduction80C: Record<string, Declared>;
  otherDeductions: Record<string, Declared>;
  previousIncomes: [DeclaredIncome];
}

export type SectionName = keyof Sections;

type Exemption = 'HRA' | 'LTA' | 'OTHER_EXEMPTIONS';

export interface Edit {
  type: Exclude<SectionName, 'exemptions'> | Exemption;
  /** Missing where the type names the item. */
  field?: string;
  /** As typed or chosen. */
  value: string | boolean;
}

/** The edits that aren't saved yet. A section is whole as soon as anything in it was edited. */
export interface Draft {
  /** Stays the same through all edits, until they are saved or discarded. */
  id?: number;
  financialYear: string;
  taxRegime: Regime;
  declaration: Partial<Sections>;
  /** The last one of each field. */
  edits?: readonly Edit[];
}
