import { config } from '@/platform/config';
import { tellChanged } from '@/services/changes';
import { addressOf, request, type Outcome, type Request } from '@/services/requests';
import type { AppThunk, RootState } from '@/store';
import { actionTypes } from '@/store/actionTypes';
import { selectEmployeeId, selectOrgId } from '@/store/selectors';
import type { Day } from '@/store/types';
import type { HistoryRow } from '../history/history';
import { fetchLeaveHistory } from './quota';

interface Place {
  /** A team member; the signed-in person when empty. */
  empId: string;
  siteId: string;
}

const placeOf = (state: RootState, { empId, siteId }: Place) =>
  addressOf(config.BASE_TAVREL_URL)`/org/${selectOrgId(state)}/emp/${empId || selectEmployeeId(state)}/site/${siteId}`;

type Kinds = { load: 'LEAVE_LOAD'; data: 'LEAVE_APPLY_DATA' | 'LEAVE_CANCEL_DATA'; error: 'LEAVE_ERROR' };

/**
 * Loads the balances again even after a failure: the call may have arrived, and a refusal means that the shown balances
 * are out of date.
 */
const sendAndReload =
  (toRequest: (state: RootState) => Omit<Request<Kinds, unknown>, 'method' | 'hasClient'>): AppThunk<Promise<Outcome<unknown>>> =>
  async (dispatch, getState) => {
    const outcome = await dispatch(request({ ...toRequest(getState()), method: 'POST', hasClient: true }));
    tellChanged('leaves', 'approvals');
    return outcome;
  };

interface NewLeave extends Place {
  formData: FormData;
  /** Of its type. */
  name: string;
  startDate: Day;
  endDate: Day;
  isHalfDay: boolean;
}

/** As the history tells it. What a supervisor applies for is approved at once. */
const toApplication = ({ days, type, ...row }: HistoryRow) => ({ ...row, isHalfDay: days === 0.5, isRefused: type === 'GRANTED' });

export const applyLeaveWithAttachment = ({ formData, name, startDate, endDate, isHalfDay, ...place }: NewLeave) =>
  sendAndReload((state) => ({
    transaction: 'Apply leave',
    key: 'applyLeave',
    kinds: { load: actionTypes.LEAVE_LOAD, data: actionTypes.LEAVE_APPLY_DATA, error: actionTypes.LEAVE_ERROR },
    url: `${placeOf(state, place)}/apply-leaves?isMobile=true`,
    headers: { 'Content-Type': 'multipart/form-data' },
    body: formData,
    proof: {
      sent: { name, startDate, endDate, siteId: place.siteId, isHalfDay, isRefused: false },
      read: async () => (await fetchLeaveHistory(place.empId)).map(toApplication),
      takesRefusal: true,
    },
  }));

interface Cancellation extends Place {
  uuid: string;
  dates: Day[];
  /** A leave type, or the grants of a comp-off. */
  leaveName?: string;
  compOffIds?: string[];
}

export const cancelLeave = ({ empId, siteId, ...body }: Cancellation) =>
  sendAndReload((state) => ({
    transaction: 'Cancel leave',
    key: 'cancelLeave',
    kinds: { load: actionTypes.LEAVE_LOAD, data: actionTypes.LEAVE_CANCEL_DATA, error: actionTypes.LEAVE_ERROR },
    url: `${placeOf(state, { empId, siteId })}/cancel-leave`,
    body,
    proof: {
      sent: { isListed: false },
      read: async () => ({ isListed: (await fetchLeaveHistory(empId)).some(({ uuid }) => uuid === body.uuid) }),
    },
  }));
