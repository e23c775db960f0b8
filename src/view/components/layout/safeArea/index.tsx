import {type ReactNode, useContext} from 'react';
import {
  initialWindowMetrics,
  SafeAreaProvider as PlatformProvider,
  SafeAreaInsetsContext,
} from 'react-native-safe-area-context';
import {AboveKeyboard} from './AboveKeyboard';

/** How far notches and bars reach into the part of the screen that is free for the application. */
export const useSafeAreaInsets = () => useContext(SafeAreaInsetsContext) ?? unknownMetrics.insets;

/** Gives the application the part of the screen that the keyboard leaves free, and knows its edges from the start. */
export const SafeAreaProvider = ({children}: {children: ReactNode}) => (
  <PlatformProvider initialMetrics={initialWindowMetrics ?? unknownMetrics}>
    <AboveKeyboard>{children}</AboveKeyboard>
  </PlatformProvider>
);

const unknownMetrics = {
  frame: {height: 0, width: 0, x: 0, y: 0},
  insets: {bottom: 0, left: 0, right: 0, top: 0},
};
