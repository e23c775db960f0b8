import {Platform} from 'react-native';
import {analyticsEvents} from '#/constants/analyticsEvents';
import {browserTab} from '#/services/browserTab';
import {logError} from '#/services/logger';
import {isWebAddress} from '#/services/urls';

/** Opens a page of the partner of merchant offers. */
export async function openOffersPage(address: unknown): Promise<void> {
  if (!isWebAddress(address)) return logError(`See offers failed upon invalid url: ${address}`);
  try {
    if (Platform.OS === 'web') return void (await browserTab.open(address));
    const trigger = await browserTab.open(encodeAddress(address), 'plain');
    analyticsEvents.FEATURE_INTERACTION.record({feature: 'in_app_browser', location: 'dosh', trigger});
  } catch (error) {
    logError(error);
  }
}

/** What is encoded already stays as it is. */
const encodeAddress = (address: string) => encodeURI(address).replace(/%25([0-9a-f]{2})/gi, '%$1');
