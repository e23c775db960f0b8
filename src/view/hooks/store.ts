import type {Dispatch} from 'redux';
import type {AppAction} from '#/actions/types';
import type {RootState} from '#/reducers/root/types';
import {useDispatch, useSelector} from './reactRedux';

/** Reads the store; the component is drawn anew when the selected value changes. */
export const useAppSelector = useSelector.withTypes<RootState>();

export const useAppDispatch = useDispatch.withTypes<Dispatch<AppAction>>();
