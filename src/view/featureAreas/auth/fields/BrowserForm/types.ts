import type {ReactNode} from 'react';

export interface BrowserFormProps {
  children: ReactNode;
  onSubmit: () => void;
}
