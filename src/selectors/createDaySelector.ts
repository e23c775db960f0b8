import {createSelectorCreator, weakMapMemoize} from 'reselect';

/**
 * `createSelector` for what depends on today, itself or through another selector. The ordinary one gives its last
 * result for as long as the state is the same record, but a new day begins beside the state: this one looks at
 * its inputs at every call.
 */
export const createDaySelector = createSelectorCreator({
  memoize: weakMapMemoize,
  argsMemoize: selector => selector,
});
