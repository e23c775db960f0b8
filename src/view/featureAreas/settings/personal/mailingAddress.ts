import type {RootState} from '#/reducers/root/types';

/** The member's postal address as one text, such as "1 Main St Dayton, OH 45402"; null while it is not known. */
export function mailingAddressSelector({user}: RootState): string | null {
  const {address1, address2, city, stateCode, zipCode} = user;
  if (address1 == null) return null;
  const street = [address1, ...[address2, city].filter(Boolean)].join(' ');
  return [`${street},`, ...[stateCode, zipCode].filter(Boolean)].join(' ');
}
