import {Suspense, useEffect, useState} from 'react';
import {ComponentCatalogue} from '#/catalogue';
import {createStoreFn} from '#/reducers/store';
import {splashScreen} from '#/services/splashScreen';
import {AppProviders} from './AppProviders';
import {AppRoot} from './AppRoot';
import {followForeground} from './followForeground';
import {recordStart, startUp} from './startUp';

/** The one store of the application. Its background tasks wait for the start. */
const store = createStoreFn();

/** The application. Phones show their splash screen until the start is over, whether it has gone well or not. */
export function App() {
  const [isReady, setIsReady] = useState(false);
  useEffect(() => {
    recordStart();
    startUp(store).then(() => setIsReady(true));
    return followForeground(store);
  }, []);
  useEffect(() => {
    if (isReady) splashScreen.hide();
  }, [isReady]);

  return isReady ? (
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
