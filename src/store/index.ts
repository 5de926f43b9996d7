import { configureStore, type ThunkAction } from '@reduxjs/toolkit';
import { useDispatch, useSelector } from 'react-redux';
import type { StoreAction } from './action';
import { rootReducer, type RootState } from './rootReducer';

export const store = configureStore({
  reducer: rootReducer,
  // Payloads hold dates and long lists.
  middleware: (defaults) => defaults({ serializableCheck: false, immutableCheck: false }),
  devTools: __DEV__,
});

export type AppDispatch = typeof store.dispatch;
export type AppThunk<Result = void> = ThunkAction<Result, RootState, undefined, StoreAction>;

export const useAppSelector = useSelector.withTypes<RootState>();
export const useAppDispatch = useDispatch.withTypes<AppDispatch>();

export { rootReducer, type RootState } from './rootReducer';
export type { StoreAction } from './action';
export { actionTypes, type ActionType } from './actionTypes';
