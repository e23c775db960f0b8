import type {ReactNode} from 'react';

/** A page lies clear of notches and bars by itself: the browser sees to that. */
export const useSafeAreaInsets = () => noInsets;

export const SafeAreaProvider = ({children}: {children: ReactNode}) => children;

const noInsets = {bottom: 0, left: 0, right: 0, top: 0};
