import {LoadingItem} from './LoadingItem';

/** Stands for the first items of the activity feed. */
export const MultipleLoadingItems = () => (
  <>
    <LoadingItem />
    <LoadingItem />
    <LoadingItem />
    <LoadingItem isLast />
  </>
);
