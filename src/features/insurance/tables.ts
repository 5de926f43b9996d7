/*
 * Holds the fixed tables that turn insurance data into names, logos, icons and claim steps. The
 * two picture Maps stay private to the module and are read through small functions, which differ
 * on a miss: an insurer that is not listed gives undefined, while a benefit that is not listed
 * gives a default picture.
 */
import type { ImageSourcePropType } from 'react-native';
import type { TranslationKey } from '@/languages';
import { InsuranceTypes as badges } from '@/ui/kit/badges/InsurancePlanType';
import { icons } from '@/ui/pictures';

/** The same kinds as the badges have, with the names as the list writes them. */
export const InsuranceTypes = {
  health_cover: { ...badges.health_cover, name: 'Health Plan' },
  life_cover: { ...badges.life_cover, name: 'Life Plan' },
  accident_cover: { ...badges.accident_cover, name: 'Accident Plan' },
};

/** The insurers that have a logo of their own. */
const InsuranceProviders = new Map([['acko', icons.ackoLogo]]);
/**
 * The match is exact, so "acko" finds its logo and "Acko" gives undefined. A missing provider does
 * not throw.
 */
export const logoOf = (provider?: { name: string }) => InsuranceProviders.get(provider?.name ?? '');

/**
 * Keyed by upper-case codes. A code outside the table gives undefined, so a caller needs its own
 * fallback.
 */
export const Relations = new Map([
  ['SELF', 'Self'],
  ['WIFE', 'Wife'],
  ['HUSBAND', 'Husband'],
  ['SON', 'Son'],
  ['DAUGHTER', 'Daughter'],
  ['FATHER', 'Father'],
  ['MOTHER', 'Mother'],
]);

/**
 * The order of the entries is the order of the steps. Titles are translation keys, not text to
 * show as it stands.
 */
export const PolicyClaimSteps: readonly { title: TranslationKey; icon: ImageSourcePropType }[] = [
  { title: 'fendra_app.insurance.plan_details.click_on_the_above_claim_request', icon: icons.searchClaim },
  { title: 'fendra_app.insurance.plan_details.fill_a_form', icon: icons.formFill },
  { title: 'fendra_app.insurance.plan_details.submit_the_form', icon: icons.formSubmit },
];

/** By the service's own names, one of which is spelt so. */
const InsurancePlanBenefits = new Map([
  ['co-pay', icons.coPayBenefits],
  ['maternity', icons.maternityBenifits],
  ['daycare', icons.dayCareBenefits],
  ['ambulance', icons.ambulanceBenifits],
  ['room-rent', icons.roomRentBenefits],
  ['icu-limits', icons.icuLimitsBenifits],
  ['ayush-treatment', icons.ayushTreatmentBenifits],
  ['pre-post-hospitalization-medical-expense-cover', icons.purpleDollarSign],
  ['pre-existing-disease-waiting-period', icons.yellowCrossRibbon],
  ['inital-waiting-period-for-hospitalization', icons.hospitalBed],
  ['specific-illness-waiting-period', icons.faceWithMask],
]);
/**
 * A key has to match letter for letter: with its spelling corrected, the one for the initial
 * waiting period would get the default picture.
 */
export const pictureOfBenefit = (name: string) => InsurancePlanBenefits.get(name) ?? icons.defaultInsurancePlan;
