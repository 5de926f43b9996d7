import { actionTypes, rootReducer, type RootState, type StoreAction } from '.';

const created = rootReducer(undefined, { type: 'LOGOUT' });

const after = (actions: StoreAction[], state: RootState = created) => actions.reduce(rootReducer, state);

describe('the root reducer', () => {
  it('returns every slice to its first value on logout, and fills them again afterwards', () => {
    const filled = after([
      { type: 'EMP_PIC', key: 'empPic', payload: 'face.jpg' },
      { type: 'SET_FILTER_OBJECT', payload: { REQUEST_BY: [{ id: 'supervisorRegularisation', name: 'Supervisor' }] } },
      { type: 'PAYROLL_PAYSLIP', key: 'payrollPaySlip', payload: { net: 1 } },
      { type: 'ROSTER_DATA', key: 'roster', tenure: 'week', payload: [] },
      { type: 'LEAVE_APPLY_DATA', key: 'applyLeave' },
      { type: 'SET_STATUSBAR_COLOR', payload: ['#FFFFFF', '#FFFFFF'] },
      { type: 'INSURANCE_LIST_DATA', payload: [] },
      { type: 'TIME_BOUND_FOR_MARK_ATTENDANCE', payload: 120 },
      { type: 'EMP_COUNT_DATA', key: 'teamEmpCount', payload: 13 },
      { type: 'INTIMATE_HOLIDAY_LISTING', payload: true },
      { type: 'DATA_SYNC_IN_PROCESS', payload: 'LOADING' },
    ]);
    const slices = Object.keys(created) as (keyof RootState)[];
    expect(slices).toHaveLength(11);
    expect(slices.filter((slice) => filled[slice] === created[slice])).toEqual([]);

    const reset = after([{ type: 'LOGOUT' }], filled);
    expect(reset).toEqual(created);
    expect(after([{ type: 'EMP_COUNT_DATA', key: 'teamEmpCount', payload: 7 }], reset).team.totalEmpCount).toBe(7);
  });

  it('keeps the same record for a kind that no slice keeps', () => {
    for (const type of [actionTypes.ORG_LOAD, actionTypes.ORG_ERROR, actionTypes.UPLOAD_PROOF_PAYLOAD]) {
      expect(rootReducer(created, { type, key: 'org' })).toBe(created);
    }
  });

  it('leaves the slices that an action does not concern as they are', () => {
    const next = after([{ type: 'LOGS_LOAD', key: 'logs' }]);
    expect(next.logs).not.toBe(created.logs);
    expect(next.team).toBe(created.team);
  });
});
