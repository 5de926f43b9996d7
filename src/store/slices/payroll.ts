import { getCurrentFinancialYear } from '../financialYear';
import { failed, finished, noFlags, started, type KeyedFlags } from '../keyedFlags';
import { keyedReducer } from '../tableReducer';
import type {
  DeclaredTaxes,
  Draft,
  OldRegimeEligibility,
  PayrollProfile,
  Payslip,
  SalaryRevision,
  TaxDeclarationRecord,
} from '../types';

interface PayrollState extends KeyedFlags {
  payrollProfile: PayrollProfile;
  payslipData: Payslip;
  /** The month of the payslip, such as "2027-02". Choosing another month empties the record. */
  payslipPeriod: string;
  itDeclarationData: TaxDeclarationRecord;
  /** The financial year of the declaration, such as "2024-2025". Choosing another year empties the record. */
  itDeclarationYear: string;
  /** The salary revisions. */
  salaryRate: SalaryRevision;
  /** Answer of the last change of regime; null after a failure. */
  updateRegimeData: unknown;
  updateRegimeDataError: string | false;
  declaredTaxData: DeclaredTaxes;
  /** The same for the declared taxes. */
  declaredTaxYear: string;
  declaredTaxDataError: string | false;
  declaredTaxDataLoading: boolean;
  declaredTaxDataLoadingPullToRefresh: boolean;
  taxDeclaredSuccess: boolean;
  oldRegimeEligibility: OldRegimeEligibility;
  taxDeclarationUpdatedData: Draft;
  enableSaveButton: boolean;
}

const initial: PayrollState = {
  ...noFlags,
  payrollProfile: {},
  payslipData: {},
  payslipPeriod: '',
  itDeclarationData: {},
  itDeclarationYear: '',
  salaryRate: {},
  updateRegimeData: {},
  updateRegimeDataError: false,
  declaredTaxData: {},
  declaredTaxYear: '',
  declaredTaxDataError: false,
  declaredTaxDataLoading: false,
  declaredTaxDataLoadingPullToRefresh: false,
  taxDeclaredSuccess: false,
  oldRegimeEligibility: {},
  taxDeclarationUpdatedData: {
    financialYear: getCurrentFinancialYear().value,
    taxRegime: 'OLD_REGIME',
    declaration: {},
  },
  enableSaveButton: false,
};

const declaredTaxSettled = { declaredTaxDataLoading: false, declaredTaxDataLoadingPullToRefresh: false };

const refreshKey = 'payrollItDeclarationRefresh';

/** The declaration's error view reads the first load's key, so a refresh writes its failure there too. */
const mirrorRefresh = (flags: KeyedFlags, key?: string): KeyedFlags =>
  key === refreshKey
    ? { ...flags, error: { ...flags.error, payrollItDeclaration: flags.error[key] } }
    : flags;

export const payroll = keyedReducer<PayrollState>(initial, {
  load: [
    'PAYROLL_PROFILE_LOADING',
    'PAYROLL_SET_TAX_DECLARATION_LOAD',
    'PAYROLL_ELIGIBILITY_LOAD',
    'SELECT_REGIME_LOADING',
  ],
  data: {
    PAYROLL_PAYSLIP: 'payslipData',
    PAYROLL_IT_DECLARATION: 'itDeclarationData',
    PAYROLL_ELIGIBILITY_DATA: 'oldRegimeEligibility',
    SELECT_REGIME: ({ payload }) => ({ updateRegimeData: payload, updateRegimeDataError: false }),
  },
  error: ['PAYROLL_PROFILE_ERROR', 'PAYROLL_SET_TAX_DECLARATION_ERROR', 'PAYROLL_ELIGIBILITY_ERROR'],
  other: {
    PAYROLL_PAYSLIP_LOADING: (action, { loading, error, ...state }) => ({
      // The next load clears the failure of the last refresh.
      ...started({ loading, error: { ...error, payrollPaySlipRefresh: false } }, action),
      ...(action.about &&
        action.about.question !== state.payslipPeriod && { payslipData: {}, payslipPeriod: action.about.question }),
    }),
    PAYROLL_PROFILE: (action, { loading, error }) => ({
      ...finished({ loading, error: { ...error, payrollProfile: false } }, action),
      payrollProfile: action.payload.payrollProfile,
      salaryRate: action.payload.salaryRate,
    }),
    PAYROLL_PAYSLIP_ERROR: (action, state) => ({ ...failed(state, action), payslipData: {} }),
    PAYROLL_IT_DECLARATION_LOADING: (action, state) => ({
      ...mirrorRefresh(started(state, action), action.key),
      // A first load empties the record even for the same year: after a save the old one is out of date.
      ...(action.about &&
        action.key !== refreshKey && { itDeclarationData: {}, itDeclarationYear: action.about.question }),
    }),
    PAYROLL_IT_DECLARATION_ERROR: (action, state) => mirrorRefresh(failed(state, action), action.key),
    // The false that ends the notice can come during the next save, whose loading flag it has to leave alone.
    PAYROLL_SET_TAX_DECLARATION_SUCCESS: (action, state) => ({
      ...(action.payload && finished(state, action)),
      taxDeclaredSuccess: action.payload,
    }),
    UPDATE_TAX_DECLARATION_STATE: 'taxDeclarationUpdatedData',
    ENABLE_TAX_DECLARATION_SAVE_BUTTON: 'enableSaveButton',
    UPDATE_REGIME: 'updateRegimeData',
    // The message stands in a field of its own, and the key's error stays as it was.
    SELECT_REGIME_ERROR: (action, state) => ({
      loading: failed(state, action).loading,
      updateRegimeData: null,
      updateRegimeDataError: action.payload,
    }),
    DECLARED_TAX: ({ payload }) => ({
      ...declaredTaxSettled,
      declaredTaxData: payload,
      declaredTaxDataError: false,
    }),
    DECLARED_TAX_ERROR: ({ payload }) => ({ ...declaredTaxSettled, declaredTaxDataError: payload }),
    DECLARED_TAX_LOADING: ({ payload, about }) => ({
      declaredTaxDataLoading: payload,
      ...(about && { declaredTaxData: {}, declaredTaxDataError: false, declaredTaxYear: about.question }),
    }),
    DECLARED_TAX_PULL_TO_REFRESH: 'declaredTaxDataLoadingPullToRefresh',
  },
});
