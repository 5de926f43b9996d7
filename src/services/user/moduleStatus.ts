/*
 * Asks for a person's status in one module and hands it to the store together with the module's
 * id. An answer without a distributionId is turned into a failure, which the error payload tells
 * apart from a request that got no proper answer.
 */
import { config } from '@/platform/config';
import { actionTypes } from '@/store/actionTypes';
import type { OnboardingStatus } from '@/store/types';
import { addressOf, isRefusal, request, statusOf } from '../requests';

/**
 * One shared instance, because `failure` recognises it by identity. A new Error for each throw
 * would no longer match there.
 */
const noModule = new Error('The person has no such module');

type Answer = { userModuleStatus?: OnboardingStatus } | undefined;

function statusIn(answer: Answer): OnboardingStatus {
  if (!answer?.userModuleStatus?.distributionId) throw noModule;
  return answer.userModuleStatus;
}

/** How far the person is with the module that opens the home web app. */
export const getUserModuleStatus = (orgId: string, empId: string, moduleType: string, moduleId: string | number) =>
  request({
    key: 'userModuleStatus',
    kinds: {
      load: actionTypes.USER_ONBOARDING_STATUS_LOAD,
      data: actionTypes.USER_ONBOARDING_STATUS,
      error: actionTypes.USER_ONBOARDING_STATUS_ERROR,
    },
    url: addressOf(config.BASE_UPSKILL_URL)`/org/${orgId}/student/${empId}/pwa/v2/${moduleType}/${moduleId}`,
    headers: { integration_org_id: orgId },
    // Spread first, so the id that was asked for wins over one in the answer.
    toPayload: (answer: Answer) => ({ ...statusIn(answer), moduleId }),
    failure: (error) => ({
      isUnanswered: error !== noModule && !isRefusal(statusOf(error)),
      isServiceDown: statusOf(error) !== undefined,
    }),
  });
