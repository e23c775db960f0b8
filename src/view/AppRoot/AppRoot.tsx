import {Suspense} from 'react';
import {StatusBar} from 'react-native';
import {DevMenuModal} from '#/mocks/DevMenu';
import {runtimeFlags} from '#/services/runtimeFlags';
import {Main} from './Main';

/** All that is drawn below the sheets and modals. */
export const AppRoot = () => (
  <>
    <StatusBar backgroundColor="transparent" barStyle="dark-content" translucent />
    <Main />
    {DevMenuModal && !runtimeFlags.PROD && (
      <Suspense>
        <DevMenuModal />
      </Suspense>
    )}
  </>
);
