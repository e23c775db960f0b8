import type {ReactNode} from 'react';

/** The branch of an `If` whose condition is false. */
export const Else = ({children}: {children?: ReactNode}) => <>{children}</>;
