import type {PIIWrapperProps} from './types';

/** Goes around everything that shows personal data. Phones record no pages. */
export const PIIWrapper = ({children}: PIIWrapperProps) => <>{children}</>;
