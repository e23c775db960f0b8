import {Linking} from 'react-native';
import {logError} from '#/services/logger';

/** Has the system open a statement's document. Its address needs no session. */
export async function downloadStatement(address: string | null): Promise<void> {
  try {
    if (!address) throw new Error('no address');
    await Linking.openURL(address);
  } catch {
    logError('Statement download failed');
  }
}
