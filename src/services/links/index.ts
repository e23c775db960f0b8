import {addEventListener} from 'expo-linking';
import type {ListenToAddresses} from './types';

export const listenToAddresses: ListenToAddresses = handler => {
  const subscription = addEventListener('url', ({url}) => handler(url));
  return () => subscription.remove();
};
