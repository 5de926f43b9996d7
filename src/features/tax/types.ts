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
