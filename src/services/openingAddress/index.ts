import {getInitialURL} from 'expo-linking';
import {getNativeDeepLinkPath, getQuery} from '../deepLinks';
import {convertSearchToParams} from '../urls';
import type {ReadOpeningAddress} from './types';

/** Only a link to our own pages counts: an ordinary start has neither path nor parameters. */
export const readOpeningAddress: ReadOpeningAddress = async () => {
  const address = (await getInitialURL()) ?? '';
  const pathname = getNativeDeepLinkPath(address);
  return {pathname, searchParams: pathname === null ? {} : convertSearchToParams(getQuery(address))};
};
