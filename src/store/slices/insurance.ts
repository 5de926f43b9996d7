/*
 * Keeps the list of insurance plans, the one plan that was asked for and the chosen health card.
 * Every request has flags of its own here, instead of flags by key. An answer sets its data and
 * ends its loading in the same step, so no state shows one without the other.
 */
import { tableReducer } from '../tableReducer';
import type { ChosenHealthCard, InsurancePlanRecord } from '../types';

interface InsuranceState {
  /** The plans, and one plan; null while there is none. */
  insuranceListData: InsurancePlanRecord[] | null;
  insuranceListError: string | boolean;
  insuranceListLoading: boolean;
  insurancePlanDetails: InsurancePlanRecord | null;
  /** The plan that was asked for. Choosing another one empties the record. */
  insurancePlanId: string;
  insurancePlanDetailsError: string | boolean;
  insurancePlanDetailsLoading: boolean;
  insurancePlanDetailsLoadingPullToRefresh: boolean;
  insuranceHealthCardDetails: Partial<ChosenHealthCard>;
  insuranceHealthCardError: string | boolean;
  insuranceHealthCardDetailsLoadingPullToRefresh: boolean;
}

/**
 * The list and the plan count as loading from the start, so null isn't taken for an empty answer.
 */
const initial: InsuranceState = {
  insuranceListData: null,
  insuranceListError: false,
  insuranceListLoading: true,
  insurancePlanDetails: null,
  insurancePlanId: '',
  insurancePlanDetailsError: false,
  insurancePlanDetailsLoading: true,
  insurancePlanDetailsLoadingPullToRefresh: false,
  insuranceHealthCardDetails: {},
  insuranceHealthCardError: false,
  insuranceHealthCardDetailsLoadingPullToRefresh: false,
};

/**
 * One answer ends both the first load and the pull to refresh.
 */
const planSettled = { insurancePlanDetailsLoading: false, insurancePlanDetailsLoadingPullToRefresh: false };

export const insurance = tableReducer<InsuranceState>(initial, {
  INSURANCE_LIST_LOADING: 'insuranceListLoading',
  INSURANCE_LIST_DATA: ({ payload }) => ({
    insuranceListData: payload,
    insuranceListLoading: false,
    insuranceListError: false,
  }),
  // A failure also drops the plans loaded before.
  INSURANCE_LIST_ERROR: ({ payload }) => ({
    insuranceListData: null,
    insuranceListLoading: false,
    insuranceListError: payload,
  }),
  // With `about` another plan is opened: the old record and its failure go at once, so they never
  // stand under the new id. Without it the spread adds nothing and only the flag changes.
  INSURANCE_PLAN_DETAILS_LOADING: ({ payload, about }) => ({
    insurancePlanDetailsLoading: payload,
    ...(about && { insurancePlanDetails: null, insurancePlanDetailsError: false, insurancePlanId: about.question }),
  }),
  INSURANCE_PLAN_DETAILS_LOADING_PULL_TO_REFRESH: 'insurancePlanDetailsLoadingPullToRefresh',
  INSURANCE_PLAN_DETAILS: ({ payload }) => ({
    ...planSettled,
    insurancePlanDetails: payload,
    insurancePlanDetailsError: false,
  }),
  // The record goes, but `insurancePlanId` still tells which plan failed.
  INSURANCE_PLAN_DETAILS_ERROR: ({ payload }) => ({
    ...planSettled,
    insurancePlanDetails: null,
    insurancePlanDetailsError: payload,
  }),
  INSURANCE_HEALTH_CARD_DETAILS: ({ payload }) => ({
    insuranceHealthCardDetails: payload,
    insuranceHealthCardDetailsLoadingPullToRefresh: false,
  }),
  // Unlike a failed plan, a failed card leaves the details as they were.
  INSURANCE_HEALTH_CARD_DETAILS_ERROR: ({ payload }) => ({
    insuranceHealthCardError: payload,
    insuranceHealthCardDetailsLoadingPullToRefresh: false,
  }),
  INSURANCE_HEALTH_CARD_DETAILS_LOADING_PULL_TO_REFRESH: 'insuranceHealthCardDetailsLoadingPullToRefresh',
});
