/*
 * Checks the root reducer across all slices, and how a stored failure is told by the selector.
 * After a logout states are compared by value; where nothing should change they are compared by
 * identity, since a new object would count as a change.
 */
import { actionTypes, rootReducer, type RootState, type StoreAction } from '.';
import { errorOf } from './selectors';

const created = rootReducer(undefined, { type: 'LOGOUT' });

const after = (actions: StoreAction[], state: RootState = created) => actions.reduce(rootReducer, state);

describe('the root reducer', () => {
  it('returns every slice to its first value on logout, and fills them again afterwards', () => {
    // Marks every slice with its own name, so one that the logout passed over would show.
    const filled = Object.fromEntries(
      Object.entries(created).map(([slice, state]) => [slice, { ...state, error: { left: slice } }]),
    ) as unknown as RootState;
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

it.each([
  ['refused', 'refused'],
  ['', false],
  [{ status: 426 }, true],
  [undefined, false],
])('tells of the failure %j: %j', (payload, told) => {
  const state = after([{ type: 'EMPLOYEE_SELF_DATA_ERROR', payload }]);
  // A text is told as it is and an object only as true; an empty or missing payload tells of no
  // failure.
  expect(errorOf(state, 'user', 'epmloyeeData')).toBe(told);
});
