import type {RootState} from '#/reducers/root/types';

export const categorySelector = (state: RootState) => state.insights.category;
export const dateSelectedSelector = (state: RootState) => state.insights.dateSelected;
export const insightsDetailsSelector = (state: RootState) => state.insights.insightsDetails;
export const insightsDetailsStatusSelector = (state: RootState) => state.insights.insightsDetailsStatus;
export const merchantSelector = (state: RootState) => state.insights.merchant;
export const monthStatusSelector = (state: RootState) => state.insights.monthStatus;
export const subscriptionsSelector = (state: RootState) => state.insights.subscriptions;
export const timeBasedSelector = (state: RootState) => state.insights.timeBased;
