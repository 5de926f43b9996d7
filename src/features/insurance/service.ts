/*
 * Builds the requests for insurance plans that the pages dispatch, and the action that chooses a
 * health card. Each request names its loading, data and error actions, has failureOf reduce an
 * error to what the slice keeps, and has toPayload shape the answer. The plan's details and a
 * member's card are read from the same address, so both go through readPlan.
 */
import { config } from '@/platform/config';
import { addressOf, dropAnswers, listIn, readList, request } from '@/services/requests';
import type { AppThunk } from '@/store';
import { actionTypes } from '@/store/actionTypes';
import type { InsurancePlanRecord, InsuredMember } from '@/store/types';
import { failureOf } from './refusals';

const plans = addressOf(`${config.BASE_INSURANCE_URL}/v1/insurance-plans`);

export const getInsuranceListData = () =>
  request({
    transaction: 'Insurance list data',
    key: 'insuranceList',
    kinds: {
      load: actionTypes.INSURANCE_LIST_LOADING,
      data: actionTypes.INSURANCE_LIST_DATA,
      error: actionTypes.INSURANCE_LIST_ERROR,
    },
    url: plans``,
    failure: failureOf,
    toPayload: (list: unknown) => readList<InsurancePlanRecord>(list, '_id'),
  });

/**
 * Wraps the single answer in a list so that readList can read it like the rows of the plan list.
 * If nothing comes out, it throws, so an undefined plan doesn't become the payload.
 */
function readPlan(answer: unknown): InsurancePlanRecord {
  const [plan] = readList<InsurancePlanRecord>([answer], 'planSnapshot');
  if (!plan) throw new Error('The answer holds no plan');
  return plan;
}

/**
 * The caller picks one, so a single request serves both the first load and the pull to refresh.
 */
type PlanLoad =
  | typeof actionTypes.INSURANCE_PLAN_DETAILS_LOADING
  | typeof actionTypes.INSURANCE_PLAN_DETAILS_LOADING_PULL_TO_REFRESH;

export const getInsurancePlanDetails = (planId: string, load: PlanLoad) =>
  request({
    transaction: 'Insurance plans',
    key: 'insurancePlan',
    kinds: { load, data: actionTypes.INSURANCE_PLAN_DETAILS, error: actionTypes.INSURANCE_PLAN_DETAILS_ERROR },
    url: plans`/${planId}`,
    failure: failureOf,
    record: 'insurancePlanDetails',
    question: planId,
    toPayload: readPlan,
  });

/**
 * The refresh and the choice must use the same key, or dropAnswers would not concern the refresh.
 */
const healthCard = 'insuranceHealthCard';

/** Chooses whose health card shows. */
export const setInsuranceHealthCardDetails =
  (policyNumber: string | undefined, planId: string, healthCardDetails: InsuredMember): AppThunk =>
  (dispatch) => {
    // A refresh for the member chosen before may still be under way. Its answer has the same
    // action type as the choice below, so arriving late it could put the former member back.
    dropAnswers(healthCard);
    dispatch({ type: actionTypes.INSURANCE_HEALTH_CARD_DETAILS, payload: { policyNumber, planId, healthCardDetails } });
  };

/** Reads the member anew. */
export const getInsuranceHealthCardDetails = (
  planId: string,
  memberId: string,
  load: typeof actionTypes.INSURANCE_HEALTH_CARD_DETAILS_LOADING_PULL_TO_REFRESH,
) =>
  request({
    transaction: 'Insurance health plan',
    key: healthCard,
    kinds: {
      load,
      data: actionTypes.INSURANCE_HEALTH_CARD_DETAILS,
      error: actionTypes.INSURANCE_HEALTH_CARD_DETAILS_ERROR,
    },
    url: plans`/${planId}`,
    failure: failureOf,
    record: healthCard,
    // Reads the whole plan and picks one member, in the same payload shape as a fresh choice. A
    // plan without an insured list is an error, but a member who is no longer in the list gives
    // undefined, and the page then falls back to its blank member.
    toPayload: (answer: unknown) => {
      const { planSnapshot, insured } = readPlan(answer);
      if (!insured) throw new Error('The plan names nobody');
      return {
        policyNumber: planSnapshot?.policyNumber,
        planId,
        healthCardDetails: listIn(insured).find(({ _id }) => _id === memberId),
      };
    },
  });
