/*
 * Sends the device's time, in whole seconds since 1970, to the attendance service and turns the
 * reply into a verdict and a message for the store.
 */
import { config } from '@/platform/config';
import type { AppThunk } from '@/store';
import { actionTypes } from '@/store/actionTypes';
import { addressOf, request } from '../requests';

/** Asks the attendance service whether it accepts the device's clock. */
export const getTimeStamp = (): AppThunk => (dispatch) =>
  dispatch(
    request({
      key: 'validTime',
      kinds: {
        load: actionTypes.VALID_TIME_LOAD,
        data: actionTypes.VALID_TIME_DATA,
        error: actionTypes.VALID_TIME_ERR,
      },
      url: addressOf(config.BASE_TAVREL_URL)`/validate-time/${Math.floor(Date.now() / 1000)}`,
      // A missing verdict counts as valid: {} gives { isValid: true, message: '' }.
      toPayload: (body: { isValid?: boolean; message?: string } | undefined) => ({ isValid: body?.isValid ?? true, message: body?.message ?? '' }),
    }),
  );
