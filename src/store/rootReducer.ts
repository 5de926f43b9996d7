/*
 * Joins the slice reducers into the reducer of the whole store and lets LOGOUT start all of them
 * afresh. The keys given to combineReducers become the keys of RootState, which the selectors read
 * by name.
 */
import { combineReducers } from 'redux';
import type { StoreAction } from './action';
import { attendanceSelection } from './slices/attendanceSelection';
import { dashboard } from './slices/dashboard';
import { holidays } from './slices/holidays';
import { insurance } from './slices/insurance';
import { leaves } from './slices/leaves';
import { logs } from './slices/logs';
import { payroll } from './slices/payroll';
import { roster } from './slices/roster';
import { team } from './slices/team';
import { timer } from './slices/timer';
import { user } from './slices/user';

const slices = combineReducers({
  dashboard,
  logs,
  payroll,
  roster,
  leaves,
  user,
  insurance,
  timer,
  team,
  holidays,
  tavrelrvReducer: attendanceSelection,
});

export type RootState = ReturnType<typeof slices>;

/**
 * Given undefined, each slice falls back to its initial value.
 */
export const rootReducer = (state: RootState | undefined, action: StoreAction): RootState =>
  slices(action.type === 'LOGOUT' ? undefined : state, action);
