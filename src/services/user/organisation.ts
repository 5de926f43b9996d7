import { config } from '@/platform/config';
import type { AppThunk } from '@/store';
import { actionTypes } from '@/store/actionTypes';
import { selectOrgId } from '@/store/selectors';
import type { OrgAppConfig, ProductList } from '@/store/types';
import { addressOf, answerOf, failureMessage, readList, request, send } from '../requests';

/** The failed answer itself, since its readers test the status; without one, why there is none. */
export function failedAnswer(error: unknown) {
  const answer = answerOf(error);
  return answer ? { status: answer.status, data: answer.data } : failureMessage(error);
}

/** What attendance offers in this organisation. Status 426 means that it is switched off. */
export const getOrgConfig = (): AppThunk => (dispatch, getState) =>
  dispatch(
    request({
      transaction: 'Org level config',
      key: 'orgConfig',
      kinds: {
        load: actionTypes.ORG_CONFIG_LOAD,
        data: actionTypes.ORG_CONFIG_DATA,
        error: actionTypes.ORG_CONFIG_ERR,
      },
      url: addressOf(config.BASE_TAVREL_URL)`/org/${selectOrgId(getState())}/org-level-config-app`,
      toPayload: (body: OrgAppConfig | undefined) => body ?? {},
      failure: failedAnswer,
    }),
  );

type NamedConfig = { name: string; value: unknown };

export const getProductConfig = (): AppThunk => (dispatch, getState) =>
  dispatch(
    request({
      key: 'productConfig',
      kinds: {
        load: actionTypes.PRODUCT_CONFIG_LOAD,
        data: actionTypes.PRODUCT_CONFIG_DATA,
        error: actionTypes.PRODUCT_CONFIG_ERR,
      },
      url: addressOf(config.BASE_CONFIG_URL)`/org/${selectOrgId(getState())}/configs?products=APP`,
      toPayload: (list: unknown) => ({
        productList: readList<NamedConfig>(list || []).find(({ name }) => name === 'APP_PRODUCT_LIST')?.value as ProductList | undefined,
      }),
      failure: 'message',
    }),
  );

/** Gives the failure in place of an answer: the caller finds no link in either. */
export async function getCompoffLeaveConfig(orgId: string): Promise<unknown> {
  try {
    const url = addressOf(config.BASE_MGMT_URL)`/${orgId}/configs?names=MOBILE_GENERAL_CONFIG`;
    return (await send({ url })).data;
  } catch (error) {
    return error;
  }
}
