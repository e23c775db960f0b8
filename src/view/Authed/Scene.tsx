import {Suspense} from 'react';
import {LoadingSkeleton} from '#/view/components/loading/LoadingSkeleton';
import {useReadFailedAgain} from '#/view/hooks/useReadFailedAgain';
import {findAuthedRoute, pageOf} from './authedRoutes';
import {SceneWrapper} from './SceneWrapper';

export function Scene({path}: {path: string}) {
  const Page = pageOf(path);
  useReadFailedAgain(path);
  return (
    // A page that threw must not take the next one with it.
    <SceneWrapper key={path} testID={`${findAuthedRoute(path)?.key ?? ''}-scene`}>
      <Suspense fallback={<LoadingSkeleton />}>
        <Page />
      </Suspense>
    </SceneWrapper>
  );
}
