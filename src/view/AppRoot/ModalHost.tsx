import {Suspense} from 'react';
import {activeModalSelector} from '#/selectors/modals';
import {onDemand} from '#/view/components/loading/onDemand';
import {ErrorBoundary} from '#/view/components/notices/ErrorBoundary';
import {useAppSelector} from '#/view/hooks/store';
import {loadLaterPart} from './loadLaterPart';

const ReduxModal = onDemand(async () => {
  const {loadScreens} = await loadLaterPart();
  return (await loadScreens()).ReduxModal;
});

/** Shows the store's modals, whose code the first screen does without. */
export function ModalHost() {
  const hasModal = useAppSelector(activeModalSelector) !== null;
  return hasModal ? (
    <ErrorBoundary fallback={null}>
      <Suspense>
        <ReduxModal />
      </Suspense>
    </ErrorBoundary>
  ) : null;
}
