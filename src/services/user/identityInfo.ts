import { actionTypes } from '@/store/actionTypes';
import type { AppDispatch } from '@/store';
import type { IdentityReply } from '@/store/types';
import { authConfig } from '@/session';
import { failureMessage, send } from '../requests';

/** The identity reply; after a failure, which the slice is told of, nothing. */
export async function getEmployeeIdentityInfo(dispatch: AppDispatch, key = 'user'): Promise<IdentityReply | undefined> {
  try {
    const { data } = await send<IdentityReply | undefined>({
      transaction: 'User info',
      url: `${authConfig.userinfo_endpoint}/info`,
    });
    if (data?.user?.orgId) return data;
    dispatch({ type: actionTypes.USER_ERROR, payload: 'The identity is empty', key });
  } catch (error) {
    dispatch({ type: actionTypes.USER_ERROR, payload: failureMessage(error, 'message'), key });
  }
}
