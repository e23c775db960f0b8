import type {PIIWrapperProps} from './types';

/** Goes around everything that shows personal data. The page-recording script looks for these two classes. */
export const PIIWrapper = ({children, exclude}: PIIWrapperProps) => (
  <span className={exclude ? 'fs-exclude' : 'fs-mask'} style={{display: 'contents'}}>
    {children}
  </span>
);
