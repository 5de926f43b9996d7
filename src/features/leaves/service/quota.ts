import { config } from '@/platform/config';
import { part, readEntries, readList, request, send, type Outcome } from '@/services/requests';
import type { AppThunk } from '@/store';
import { actionTypes } from '@/store/actionTypes';
import type { CompOffQuota, LeaveHistoryEntry, LeaveQuota, LeaveTypeQuota } from '@/store/types';
import { historyOf } from '../history/history';
import { keyFor } from './keyFor';

const readLogs = ({ logs }: Partial<Pick<LeaveTypeQuota | CompOffQuota, 'logs'>>) => readEntries<LeaveHistoryEntry>(logs ?? [], 'uuid', 'startDate');

/** Where nobody earns comp-offs, the record is empty or missing. */
const isThere = (compOff: LeaveQuota['compOff']): compOff is CompOffQuota => Object.keys(compOff ?? {}).length > 0;

function readQuota({ startDate, endDate, leaves, compOff }: LeaveQuota): LeaveQuota {
  const types = readList<LeaveTypeQuota>(leaves, 'uuid', 'leaveName');
  return {
    startDate,
    endDate,
    leaves: types.map((type) => ({ ...type, logs: readLogs(type) })),
    compOff: isThere(compOff) ? { ...compOff, logs: readLogs(compOff) } : undefined,
  };
}

interface QuotaQuestion {
  /** A team member; the signed-in person when empty. */
  empId?: string;
}

const quotaUrl = (empId: string) => `${config.BASE_TAVREL_URL}/emp/leave-quota${empId && part`?empId=${empId}`}`;

/** All applications of the cycle, as the service has them now. */
export const fetchLeaveHistory = async (empId: string) =>
  historyOf(readQuota((await send<LeaveQuota>({ url: quotaUrl(empId), hasClient: true })).data));

/** The balances and the history of the leave cycle. */
export const getLeaveQuota = ({ empId = '' }: QuotaQuestion = {}): AppThunk<Promise<Outcome<LeaveQuota>>> =>
  request({
    transaction: 'Leave quota',
    key: keyFor('leaves', empId),
    kinds: { load: actionTypes.LEAVE_LOAD, data: actionTypes.LEAVE_DATA, error: actionTypes.LEAVE_ERROR },
    url: quotaUrl(empId),
    hasClient: true,
    record: keyFor('leaveData', empId),
    toPayload: (answer: LeaveQuota) => ({ empId, quota: readQuota(answer) }),
  });
