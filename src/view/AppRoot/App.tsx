import {Suspense, useEffect, useState} from 'react';
import {ComponentCatalogue} from '#/catalogue';
import type {AppStore} from '#/reducers/store';
import {splashScreen} from '#/services/splashScreen';
import {AppProviders} from './AppProviders';
import {AppRoot} from './AppRoot';
import {startUp} from './startUp';

/** The application. Phones show their splash screen until there is a store to draw from. */
export function App() {
  const [store, setStore] = useState<AppStore>();
  useEffect(() => {
    startUp(setStore);
  }, []);
  useEffect(() => {
    if (store) splashScreen.hide();
  }, [store]);

  return store ? (
    <AppProviders store={store}>
      {ComponentCatalogue ? (
        <Suspense>
          <ComponentCatalogue />
        </Suspense>
      ) : (
        <AppRoot />
      )}
    </AppProviders>
  ) : null;
}
