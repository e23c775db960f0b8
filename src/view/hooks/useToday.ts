import {useSyncExternalStore} from 'react';
import {getToday, onTodayRenewed} from '#/constants/dates';

/** The start of the device's current day; the component is drawn anew when the day changes. */
export const useToday = (): Date => useSyncExternalStore(onTodayRenewed, getToday, getToday);
