import {withoutLinkTokens} from '../linkTokens';
import {convertSearchToParams} from '../urls';
import type {ReadOpeningAddress} from './types';

const {href, pathname, search} = window.location;
const searchParams = convertSearchToParams(search);

// Whatever loads after this module (analytics, error reporting, page recording) may read the page's address.
const cleanAddress = withoutLinkTokens(href);
if (cleanAddress !== href) window.history.replaceState(window.history.state, '', cleanAddress);

export const readOpeningAddress: ReadOpeningAddress = async () => ({pathname, searchParams});
