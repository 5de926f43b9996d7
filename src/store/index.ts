/*
 * Creates the Redux store and the typed hooks for it. The thunk middleware lets callers dispatch
 * functions as well as plain actions, and code outside components can import `store` directly.
 */
import { useDispatch, useSelector } from 'react-redux';
import { applyMiddleware, legacy_createStore as createStore } from 'redux';
import { thunk } from 'redux-thunk';
import type { StoreAction } from './action';
import { rootReducer, type RootState } from './rootReducer';

export interface AppDispatch {
  /**
   * A dispatched thunk hands back its own result, so a caller can await one that returns a
   * promise. A plain action comes back as an action.
   */
  <Result>(action: AppThunk<Result>): Result;
  (action: StoreAction): StoreAction;
}
export type AppThunk<Result = void> = (dispatch: AppDispatch, getState: () => RootState) => Result;

/** Plain Redux: the slices are tables, and the toolkit would add 18 KB to the first load for nothing. */
export const store = createStore(rootReducer, undefined, applyMiddleware<AppDispatch, RootState>(thunk));

export const useAppSelector = useSelector.withTypes<RootState>();
export const useAppDispatch = useDispatch.withTypes<AppDispatch>();

export { rootReducer, type RootState } from './rootReducer';
export type { About, StoreAction } from './action';
export type { PayloadOf } from './payloads';
export { actionTypes, type ActionType } from './actionTypes';
