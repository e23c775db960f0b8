import type {ReactNode} from 'react';
import type {AppStore} from '#/reducers/store';
import {SafeAreaProvider} from '#/view/components/layout/safeArea';
import {PortalProvider} from '#/view/components/sheetParts/Portal';
import {Provider} from '#/view/hooks/reactRedux';
import {ModalHost} from './ModalHost';

interface AppProvidersProps {
  children?: ReactNode;
  store: AppStore;
}

/** What every screen stands in. Above the screens lie their own sheets, and above those the store's modals. */
export const AppProviders = ({children, store}: AppProvidersProps) => (
  <Provider store={store}>
    <SafeAreaProvider>
      <PortalProvider>
        <PortalProvider>{children}</PortalProvider>
        <ModalHost />
      </PortalProvider>
    </SafeAreaProvider>
  </Provider>
);
