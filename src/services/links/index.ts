import {addEventListener} from 'expo-linking';
import type {ListenToAddresses} from './types';

/** What the phone has told while the program was still starting. */
const earlyAddresses: string[] = [];
const keep = (address: string): void => void earlyAddresses.push(address);
let tell = keep;
addEventListener('url', ({url}) => tell(url));

export const listenToAddresses: ListenToAddresses = handler => {
  tell = handler;
  earlyAddresses.splice(0).forEach(handler);
  return () => {
    tell = keep;
  };
};
