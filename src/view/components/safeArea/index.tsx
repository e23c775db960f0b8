import type {ReactNode} from 'react';
import {initialWindowMetrics, SafeAreaProvider as PlatformProvider} from 'react-native-safe-area-context';

export {useSafeAreaInsets} from 'react-native-safe-area-context';

/** Tells what lies in it how far notches and bars reach into the screen, from the first frame on. */
export const SafeAreaProvider = ({children}: {children: ReactNode}) => (
  <PlatformProvider initialMetrics={initialWindowMetrics ?? unknownMetrics}>{children}</PlatformProvider>
);

const unknownMetrics = {
  frame: {height: 0, width: 0, x: 0, y: 0},
  insets: {bottom: 0, left: 0, right: 0, top: 0},
};
