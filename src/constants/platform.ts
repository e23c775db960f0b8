import {namesAsValues, type ValueOf} from './namesAsValues';

/** Foreground states of the application, as the platform reports them. */
export const AppStateStatuses = namesAsValues('active', 'background', 'inactive');
export type AppStateStatuses = ValueOf<typeof AppStateStatuses>;

/** Bank-linking services, by the global name of their widget. */
export const aggregatorNames = {PLAID: 'Plaid'} as const;
