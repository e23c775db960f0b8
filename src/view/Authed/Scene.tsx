import {Suspense} from 'react';
import {LoadingSkeleton} from '#/view/components/atoms/LoadingSkeleton';
import {useReadFailedAgain} from '#/view/hooks/useReadFailedAgain';
import {findAuthedRoute, pageOf} from './authedRoutes';
import {SceneWrapper} from './SceneWrapper';

export function Scene({path}: {path: string}) {
  const Page = pageOf(path);
  useReadFailedAgain(path);
  return (
    <SceneWrapper testID={`${findAuthedRoute(path)?.key ?? ''}-scene`}>
      <Suspense fallback={<LoadingSkeleton />}>
        <Page />
      </Suspense>
    </SceneWrapper>
  );
}
