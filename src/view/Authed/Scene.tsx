import {Suspense} from 'react';
import {LoadingSkeleton} from '#/view/components/atoms/LoadingSkeleton';
import {findAuthedRoute, pageOf} from './authedRoutes';
import {SceneWrapper} from './SceneWrapper';

export function Scene({path}: {path: string}) {
  const Page = pageOf(path);
  return (
    <SceneWrapper testID={`${findAuthedRoute(path)?.key ?? ''}-scene`}>
      <Suspense fallback={<LoadingSkeleton />}>
        <Page />
      </Suspense>
    </SceneWrapper>
  );
}
