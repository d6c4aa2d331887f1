import { configureStore, type ThunkAction } from '@reduxjs/toolkit';
import { useDispatch, useSelector } from 'react-redux';
import type { AnyAction } from './anyAction';
import { mallHome } from './mallHome';
import { productSets } from './productSets';
import { purchaseConfirm } from './purchaseConfirm';
import { system } from './system';
import { user } from './user';

const createStore = () =>
  configureStore({
    reducer: { user, purchaseConfirm, mallHome, system, productSets },
    // The checks copy and compare the whole state at every action.
    middleware: (defaults) => defaults({ immutableCheck: false, serializableCheck: false }),
    devTools: false,
  });

/** The little state that several screens share; all open pages see the same one. */
export const AppStore = createStore();

export type RootState = ReturnType<typeof AppStore.getState>;
export type AppDispatch = typeof AppStore.dispatch;
export type Thunk<Result> = ThunkAction<Result, RootState, unknown, AnyAction>;

/** Select single values: a selector that builds a record redraws its component at every action. */
export const useAppSelector = useSelector.withTypes<RootState>();
export const useAppDispatch = useDispatch.withTypes<AppDispatch>();
