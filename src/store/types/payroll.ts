/** A part of the pay: what is earned or deducted. */
export interface PayItem {
  internalName: string;
  displayName: string;
  value?: number;
}

export type Arrear = Omit<PayItem, 'displayName'>;

export interface PayslipSalary {
  totalPayout?: number;
  earnings?: readonly PayItem[];
  deductions?: readonly PayItem[];
  /** What earlier months had left open, by the names of the items above. */
  arrears?: { earnings?: readonly Arrear[]; deductions?: readonly Arrear[] };
}

/** Empty for a month without one. */
export interface Payslip {
  _id?: string;
  payslipURI?: { status: 'GENERATED' | 'RELEASED' };
  /** Total paid days. */
  musterRoll?: { TPD?: number };
  salary?: PayslipSalary;
}

export interface Statutory {
  enabled?: boolean;
  workState?: string;
}

export interface PayrollProfile {
  firstName?: string;
  lastName?: string;
  defaultRoleName?: string;
  profile?: { workClass?: string } & Partial<Record<'pf' | 'esi' | 'pt' | 'lwf', Statutory>>;
  financeDetails?: { pfNumber?: string; esiNumber?: string };
}

export interface SalaryRevision {
  /** For one period of the wage. */
  ctc?: number;
  wageType?: 'MONTHLY' | 'DAILY';
  /** Monthly amounts by internal name. */
  components?: Partial<Record<string, number>>;
  salaryStructureSnapshot?: { components?: (Omit<PayItem, 'value'> & { type: 'EARNING' | 'DEDUCTION' })[] };
}
