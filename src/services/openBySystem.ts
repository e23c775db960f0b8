import {Linking} from 'react-native';
import {logError} from './logger';

/** Addresses also come from the back-end's records; nothing but pages, mail and calls belongs in them. */
const MAY_OPEN = /^(https?|mailto|tel|sms):/i;

export const canOpen = (address: string) => MAY_OPEN.test(address);

/** Leaves an address to the application that the device has for it. A device may have none, as for calls. */
export async function openBySystem(address: string): Promise<void> {
  try {
    if (!canOpen(address)) throw new Error('unknown kind of address');
    await Linking.openURL(address);
  } catch (error) {
    logError(`Linking.openUrl failed ${error instanceof Error ? error.message : error}`);
  }
}
