import type {ReactElement} from 'react';

/** Browsers choose a file instead. */
export const CameraProvider = ({children}: {children: ReactElement}) => children;
