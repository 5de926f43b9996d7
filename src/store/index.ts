import { useDispatch, useSelector } from 'react-redux';
import { applyMiddleware, legacy_createStore as createStore } from 'redux';
import { thunk, type ThunkAction, type ThunkDispatch } from 'redux-thunk';
import type { StoreAction } from './action';
import { rootReducer, type RootState } from './rootReducer';

export type AppDispatch = ThunkDispatch<RootState, undefined, StoreAction>;
export type AppThunk<Result = void> = ThunkAction<Result, RootState, undefined, StoreAction>;

/** Plain Redux: the slices are tables, and the toolkit would add 18 KB to the first load for nothing. */
export const store = createStore(rootReducer, undefined, applyMiddleware<AppDispatch>(thunk));

export const useAppSelector = useSelector.withTypes<RootState>();
export const useAppDispatch = useDispatch.withTypes<AppDispatch>();

export { rootReducer, type RootState } from './rootReducer';
export type { About, StoreAction } from './action';
export { actionTypes, type ActionType } from './actionTypes';
