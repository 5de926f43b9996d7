/*
 * Asks the service for an organisation's leave settings and puts the answer into the store. Its
 * load action is the one that applying and cancelling also use, but its error action is its own.
 */
import { config } from '@/platform/config';
import { addressOf, readRecord, request, type Outcome } from '@/services/requests';
import type { AppThunk, PayloadOf } from '@/store';
import { actionTypes } from '@/store/actionTypes';

/**
 * Built once when the module loads, as the base address doesn't depend on the state.
 */
const tavrel = addressOf(config.BASE_TAVREL_URL);

/** Whether the organisation manages leaves here. A failure leaves the last answer in force. */
export const getLeaveMgmtConfig = ({
  orgId,
  key = 'leaveMgmt',
}: {
  /**
   * Passed in by the caller instead of being read from the store, unlike in the pending counts.
   */
  orgId: string;
  key?: string;
}): AppThunk<Promise<Outcome<PayloadOf<'LEAVE_CONFIG'>>>> =>
  request({
    transaction: 'Leave management config',
    key,
    kinds: { load: actionTypes.LEAVE_LOAD, data: actionTypes.LEAVE_CONFIG, error: actionTypes.LEAVE_CONFIG_ERR },
    url: tavrel`/org/${orgId}/leaveMgmt-config`,
    hasClient: true,
    toPayload: (answer: PayloadOf<'LEAVE_CONFIG'>) => readRecord(answer),
  });
