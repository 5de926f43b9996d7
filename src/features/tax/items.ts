/*
 * Holds the tables of fields that can be declared, each with its name in the record, a caption for
 * editing and a translation key for reading. The helper items builds them from short rows, and its
 * types accept only keys that exist in the translations of the group. Forms, read-only lists and
 * findFaults go through these tables, so the order of rows is also the order in which faults are
 * listed. The exemptions have two tables, one for the rent's fields and one for the other items.
 */
import type { TranslationKey } from '@/languages';

/** An amount that can be declared. Its name is the service's own, odd spellings included. */
export interface DeclarableItem {
  /**
   * Used to look values up in the held record and the draft, and sent as a key in the body, so it
   * has to match to the letter.
   */
  name: string;
  /** Stands over the amount while it can be edited, English in every language. */
  caption: string;
  /** Stands over it where it's only read. */
  label: TranslationKey;
}

/**
 * For the group "hra", the key "fendra_app.hra.yes" gives "yes", and keys of other groups give
 * never. Key is a type parameter so that the condition is applied to each key of the union by
 * itself.
 */
type TextOf<Group extends string, Key = TranslationKey> = Key extends `fendra_app.${Group}.${infer Text}` ? Text : never;

/**
 * In the group "hra", the row ['address', 'Address', 'address'] gets the label
 * "fendra_app.hra.address". The cast is needed because the compiler can't match a key built from a
 * generic group.
 */
const items = <Group extends string>(
  group: Group,
  rows: readonly (readonly [name: string, caption: string, text: TextOf<Group>])[],
): DeclarableItem[] =>
  rows.map(([name, caption, text]) => ({ name, caption, label: `fendra_app.${group}.${text}` as TranslationKey }));

/** The captions by name, for a form whose fields aren't alike. */
export const captionsOf = (table: readonly DeclarableItem[]) =>
  Object.fromEntries(table.map(({ name, caption }) => [name, caption]));

/**
 * toBody puts the items of all sections side by side in one record, so a name added here must not
 * occur in another section, or one amount would replace the other.
 */
export const OtherIncomeDisplay = items('other_income', [
  [
    'INTEREST_PAID_ON_HOUSING_LOAN_FOR_A_SELF_OCCUPIED_PROPERTY',
    'section 24 - interest paid on housing loan for a self - occupied property',
    'section_24_interest_paid_on_housing_loan_for_a_self_occupied',
  ],
  [
    'INTEREST_PAID_ON_HOUSING_LOAN_FOR_A_LET_OUT_PROPERTY',
    'section 24 - interest paid on housing loan for a let - out property',
    'section_24_interest_paid_on_housing_loan_for_a_let_out',
  ],
  ['INCOME_FROM_OTHER_SOURCES', 'Income from other sources', 'income_from_other_source'],
]);

/**
 * The third column repeats the translation keys exactly, brackets and apostrophes included; a
 * tidied key wouldn't compile.
 */
export const Deductions80CDisplay = items('income_from_other_source_section_80_c', [
  ['LIFE_INSURANCE_PREMIUM', '80C - life insurance premium', '80_c_life_insurance_premium'],
  ['INVESMENT_FIXED_DEPOSITS', '80C - investment in fixed deposits', '80_c_investment_in_fixed_deposits'],
  ['ELSS', '80C - equity linked savings scheme ( ELSS )', '80_c_equity_linked_savings_scheme_(elss)'],
  ['ULIP', '80C - unit linked insurance plan ( ULIP )', '80_c_unit_linked_insurance_plan_(ulip)'],
  ['EPF', '80C - employee provident fund ( EPF )', '80_c_employee_provident_fund_(epf)'],
  ['PPF', '80C - public provident fund ( PPF )', '80_c_public_provident_fund_(ppf)'],
  ['NSC', '80C - national savings certificate ( NSC )', '80_c_national_savings_certificate_(nsc)'],
  ['HOME_LOAN_PRINCIPAL_REPAYMENT', '80C - home loan - principal repayment', '80_c_home_loan_principal_repayment'],
  ['CONTRIBUTION_TO_PENSION_FUND', '80C - contribution to pension fund', '80_c_contribution_to_pension_fund'],
  ['CHILDREN_TUTION_FEE', "80C - children's tuition fee", "80_c_children's_tuition_fee"],
  ['SUKANYA_SAMRIDDHI_SCHEME', '80C - sukanya samriddhi scheme', '80_c_sukanya_samriddhi_scheme'],
  ['NABARD_BONDS', '80C - NABARD bonds', '80_c_NABARD_bonds'],
  ['OTHER_DEDUCTIONS', '80C - other deductions', '80_c_other_deductions'],
]);

/**
 * The last name is also that of the group in which the service keeps these items: categoriesOf
 * finds the group first, and the item of the same name is one of its categories.
 */
export const OtherDeductionsDisplay = items('other_deductions', [
  [
    'ADDITIONAL_DEDUCTION_OF_INTEREST_PAYMENT_ON_HOME_LOAN',
    '80EEA - additional deduction of interest payment on home loan',
    '80_eea_additional_deduction_of_interest_payment_on_home_loan',
  ],
  ['NPS', '80CCD ( 1B ) - national pension scheme ( NPS )', '80_ccd_(1b)_national_pension_schemen_(nps)'],
  [
    'EMPLOYERS_CONTRIBUTION_TO_NPS_ACCOUNT',
    "80CCD ( 2 ) - employer's contribution to NPS account",
    "80_ccd_(2)_employer's_contribution_to_nps_account",
  ],
  ['RAJIV_GANDHI_EQUITY_SCHEME', '80CCG - rajiv gandhi equity scheme', '80_ccg_rajiv_gandhi_equity_scheme'],
  [
    'MEDICAL_INSURANCE_PREMIUM_SELF_SPOUSE_CHILDREN',
    '80D - medical insurance premium - self/spouse/children',
    '80_d_medical_insurance_premium_self_spouse_children',
  ],
  ['MEDICAL_INSURANCE_PREMIUM_PARENTS', '80D - medical insurance premium - parents', '80_d_medical_insurance_premium_parents'],
  [
    'MEDICAL_INSURANCE_PREMIUM_PARENTS_SR_CITIZEN',
    '80D - medical insurance premium - parents - sr. citizen',
    '80_d_medical_insurance_premium_parents_sr._citizen',
  ],
  [
    'REHABILITATION_OF_HANDICAPPED_DEPENDENT',
    '80DD - rehabilitation of handicapped dependent',
    '80_d_rehabilitazion_of_handicapped_dependent',
  ],
  [
    'MEDICAL_EXPENDITURE_ON_SPECIFICED_DISEASE',
    '80DDB - medical expenditure on specified disease',
    '80_ddb_medical_expenditure_on_specified_disease',
  ],
  ['INTEREST_ON_EDUCATION_LOAN', 'Interest on education loan', 'interest_on_education_loan'],
  [
    'DONATION_TOWARDS_EXEMPTED_SOCIAL_CAUSES',
    '80G - donation towards exempted social causes',
    '80_g_donation_towards_exempted_social_causes',
  ],
  ['DEDUCTION_IN_PLACE_OF_HRA', '80GG - deduction in place of HRA', '80_gg_deduction_in_place_of_hra'],
  ['DONATION_TO_POLITICAL_PARTY', '80GGC - donation to political party', '80_ggc_donation_to_political_party'],
  [
    'INTEREST_INCOME_FROM_SAVING_ACCOUNT',
    '80TTA - interest income from savings account',
    '80_tta_interest_income_from_savings_account',
  ],
  ['DISABILITY', '80U - disability', '80_u_disability'],
  ['OTHER_DEDUCTIONS', 'Others - other deductions', 'others_other_deductions'],
]);

/**
 * These are fields of the one rent record and not items with a value. Once the exemptions are
 * edited, each must be filled, except that monthlyRental only has to be a number, so its default
 * of 0 passes. A rent lacking just the address and the last month is reported as ['Address', 'To
 * month'].
 */
export const hraField = items('hra', [
  ['address', 'Address', 'address'],
  ['isMetro', 'is metro', 'is_metro'],
  ['monthlyRental', 'monthly rental', 'monthly_rental'],
  ['landLordName', 'Landlord name', 'landlord_name'],
  ['landLordPan', 'Landlord pan', 'landlord_pan'],
  ['fromMonth', 'From month', 'from_month'],
  ['toMonth', 'To month', 'to_month'],
]);

/**
 * HraForm takes the captions by position, the first for LTA and the second for OTHER_EXEMPTIONS,
 * so these rows can't be swapped without changing the form.
 */
export const OtherExemptionsDisplay = items('hra', [
  ['LTA', 'LTA', 'other_lta'],
  ['OTHER_EXEMPTIONS', 'Other Exemptions', 'other_exemptions'],
]);

/**
 * The first three rows are texts that must not be empty once the section is edited. The other five
 * are the names in previousAmounts and are checked as numbers; an amount added only here would be
 * checked as a text and not converted for sending.
 */
export const PreviousIncomesDisplay = items('add_income_from_previous_employer', [
  ['startDate', 'Start date', 'start_date'],
  ['endDate', 'End date', 'end_date'],
  ['employerName', 'Employer name', 'employer_name'],
  ['netTaxableIncome', 'income from previous employer', 'income_from_previous_employer'],
  ['PF', 'PF deduction', 'pf_deduction'],
  ['PT', 'PT deduction', 'pt_deduction'],
  ['TDS', 'Tax deduction', 'tax_deduction'],
  ['ESI', 'ESI deduction', 'esi_deduction'],
]);
