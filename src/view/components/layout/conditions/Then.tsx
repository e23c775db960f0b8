import type {ReactNode} from 'react';

/** The branch of an `If` whose condition is true. */
export const Then = ({children}: {children?: ReactNode}) => <>{children}</>;
