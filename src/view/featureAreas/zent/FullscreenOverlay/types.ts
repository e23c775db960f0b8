import type {ComponentType, ReactNode} from 'react';

/** Covers the whole application with a white ground, and keeps the page under it still. */
export type Cover = ComponentType<{children?: ReactNode}>;
