import {FieldScroller} from '#/view/components/layout/FieldScroller';
import type {PageProps} from './types';

/** Holds a page that may be higher than the screen. */
export const Page = ({children, style}: PageProps) => (
  <FieldScroller alwaysBounceVertical={false} contentContainerStyle={style}>
    {children}
  </FieldScroller>
);
