export type InsuranceKind = 'health_cover' | 'life_cover' | 'accident_cover';

export interface InsuredMember {
  _id: string;
  id: string;
  firstName?: string;
  middleName?: string;
  lastName?: string;
  /** Such as "SELF" or "DAUGHTER". */
  relation?: string;
  gender?: string;
  dob?: string;
  /** Address of a PDF. */
  healthCard?: string;
  /** Address of a picture, for who has no PDF. */
  healthCardImage?: string;
}

/** A benefit. */
export interface PlanFeature {
  id: string;
  internalName: string;
  displayName: string;
  value: string;
  details?: string[];
  /** Shown before the list is opened. */
  topFeature?: boolean;
}

interface PlanTerms {
  name?: string;
  insuranceType?: InsuranceKind;
  provider?: { name: string };
  config?: { sumInsured?: number };
}

export interface PlanSnapshot extends PlanTerms {
  policyNumber?: string;
  features?: PlanFeature[];
  cashlessHospital?: { link?: string };
  claimDetails?: { link?: string; phoneNumber?: string };
}

export interface InsurancePlanRecord extends PlanTerms {
  _id: string;
  id: string;
  expirationDate?: string;
  /** This and the terms as they were agreed on come with a single plan, not in the list. */
  insured?: InsuredMember[];
  planSnapshot?: PlanSnapshot;
}

/** Whose health card shows. */
export interface ChosenHealthCard {
  policyNumber?: string;
  planId: string;
  /** Missing when the plan no longer names the person. */
  healthCardDetails?: InsuredMember;
}
