import type {RootState} from '#/reducers/root/types';

export const incomeSelector = (state: RootState) => state.income;
