import {Suspense, useEffect, useState} from 'react';
import {ComponentCatalogue} from '#/catalogue';
import {signInTexts} from '#/copy/signIn';
import type {AppStore} from '#/reducers/store';
import {splashScreen} from '#/services/splashScreen';
import {AuthStepLayout} from '#/view/featureAreas/auth/AuthStepLayout';
import {AppProviders} from './AppProviders';
import {AppRoot} from './AppRoot';
import {startUp} from './startUp';

/** The application. Phones show their splash screen until there is a store to draw from. */
export function App() {
  const [store, setStore] = useState<AppStore>();
  const [hasProblem, setProblem] = useState(false);
  useEffect(() => {
    startUp({show: setStore, showProblem: () => setProblem(true)});
  }, []);
  useEffect(() => {
    if (store) splashScreen.hide();
  }, [store]);

  if (!store) return hasProblem ? <AuthStepLayout headerText={ERROR_PROBLEM_PROCESSING} /> : null;
  return (
    <AppProviders store={store}>
      {ComponentCatalogue ? (
        <Suspense>
          <ComponentCatalogue />
        </Suspense>
      ) : (
        <AppRoot />
      )}
    </AppProviders>
  );
}

const {ERROR_PROBLEM_PROCESSING} = signInTexts.login.loginCodeToErrorMessage;
