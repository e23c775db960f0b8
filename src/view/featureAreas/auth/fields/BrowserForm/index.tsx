import type {BrowserFormProps} from './types';

/** Phones recognise the fields of a sign-in one by one. */
export const BrowserForm = ({children}: BrowserFormProps) => <>{children}</>;
