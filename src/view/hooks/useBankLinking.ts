import {routerLocationSelector} from '#/selectors/router';
import {setAggregatorState} from '#/services/linkWidget/storage';
import {useAppSelector} from './store';
import {useAggregatorWidget} from './useAggregatorWidget';

/**
 * Gives what links a new bank, or the named one again. A bank's own sign-in, which leaves the application, comes back to
 * this page.
 */
export function useBankLinking(aggregatorIdentifier?: string) {
  const route = useAppSelector(routerLocationSelector);
  const {handleOpenAggregatorWidget} = useAggregatorWidget();
  return () => {
    setAggregatorState({route});
    handleOpenAggregatorWidget(
      aggregatorIdentifier ? {aggregatorIdentifier} : {createNewAggregatorConnection: true},
    );
  };
}
