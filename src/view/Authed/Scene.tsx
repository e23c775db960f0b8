import {Suspense} from 'react';
import {LoadingSkeleton} from '#/view/components/atoms/LoadingSkeleton';
import {authedRoutes, findAuthedRoute} from './authedRoutes';
import {SceneWrapper} from './SceneWrapper';

/** The page of a path; the home page for a path without one. */
export function Scene({path}: {path: string}) {
  const route = findAuthedRoute(path);
  const Page = (route ?? authedRoutes[0])?.component;
  return (
    <SceneWrapper testID={`${route?.key ?? ''}-scene`}>
      <Suspense fallback={<LoadingSkeleton />}>{Page && <Page />}</Suspense>
    </SceneWrapper>
  );
}
