import {createContext} from 'react';
import type {FormErrors} from './types';

/** The errors of the form around; outside any form there are none. */
export const ErrorContext = createContext<FormErrors>({fieldErrors: {}, formError: ''});
