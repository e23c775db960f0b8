import type {ReactNode} from 'react';
import {initialWindowMetrics, SafeAreaProvider} from 'react-native-safe-area-context';
import {Provider} from 'react-redux';
import type {AppStore} from '#/reducers/store';
import {PortalOutlet, PortalProvider} from '#/view/components/atoms/Portal';
import {ModalHost} from './ModalHost';

interface AppProvidersProps {
  children?: ReactNode;
  store: AppStore;
}

/** What every screen stands in. Above the screens lie their own sheets, and above those the store's modals. */
export const AppProviders = ({children, store}: AppProvidersProps) => (
  <Provider store={store}>
    <SafeAreaProvider initialMetrics={initialWindowMetrics ?? noInsets}>
      <PortalProvider>
        {children}
        <PortalOutlet />
        <ModalHost />
      </PortalProvider>
    </SafeAreaProvider>
  </Provider>
);

/** Browsers tell the insets only after the first paint, which must not wait for them. */
const noInsets = {
  frame: {height: 0, width: 0, x: 0, y: 0},
  insets: {bottom: 0, left: 0, right: 0, top: 0},
};
