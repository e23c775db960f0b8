import {Suspense} from 'react';
import {findMatchingRoute} from '#/constants/findMatchingRoute';
import {routerPaths} from '#/constants/routerPaths';
import {routerLocationSelector} from '#/selectors/router';
import {hasSessionSelector} from '#/selectors/user';
import {ErrorBoundary} from '#/view/components/atoms/ErrorBoundary';
import {useAppSelector} from '#/view/hooks/store';
import {NotFound} from './NotFound';
import {screens} from './screens';

/**
 * Shows the screen of the current route. Paths of one route share its screen, which then keeps its state; another
 * route begins with a new one, also after an error.
 */
export function Main() {
  const location = useAppSelector(routerLocationSelector);
  const hasSession = useAppSelector(hasSessionSelector);
  // The store starts on a signed-in path, before anybody knows whether there is a session.
  if (!hasSession && location.startsWith(routerPaths.overview)) return null;

  const route = findMatchingRoute(location);
  const Screen = route && screens[route];
  return (
    <Suspense>
      <ErrorBoundary key={route ?? location}>
        {Screen ? <Screen /> : <NotFound unknownLocation={location} />}
      </ErrorBoundary>
    </Suspense>
  );
}
