import {Linking} from 'react-native';
import type {ActivityFeedItem} from '#/selectors/activityFeed/types';
import {logError} from '#/services/logger';

/**
 * The address of the document to which an older statement's row leads; null when it has none. Only the last statement
 * is explained in the application.
 */
export const documentOf = (item: ActivityFeedItem) =>
  item.source === 'statement' && !item.isLatest ? item.record.downloadUrl : undefined;

/** Has the system open a statement's document. Its address needs no session. */
export async function downloadStatement(address: string | null): Promise<void> {
  try {
    if (!address) throw new Error('no address');
    await Linking.openURL(address);
  } catch {
    logError('Statement download failed');
  }
}
