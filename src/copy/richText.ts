import {createElement, Fragment, type ReactElement, type ReactNode} from 'react';

/** A sentence of text runs and of elements that the caller built, to be put inside one text element. */
export const richText = (...runs: ReactNode[]): ReactElement => createElement(Fragment, null, ...runs);
