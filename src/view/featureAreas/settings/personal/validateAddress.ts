/*
 * Finds the errors of an address form, field by field. Street lines go through the PO box patterns
 * and then the allowed characters; the other fields must be filled in, and the zip code needs five
 * digits.
 */
import {copy} from '#/copy/copy';
import {errorsByField} from '#/view/components/fields/fieldRules';

export interface AddressValues {
  address1: string;
  address2: string;
  city: string;
  stateCode: string;
  zipCode: string;
}

/** What keeps letters and new cards from reaching an address. */
export const validateAddress = ({address1, address2, city, stateCode, zipCode}: AddressValues) =>
  errorsByField({
    address1: streetErrorOf(address1) ?? missing(address1, texts.address1),
    address2: streetErrorOf(address2),
    city: missing(city, texts.city),
    stateCode: missing(stateCode, texts.state),
    zipCode:
      missing(zipCode, texts.zipCodeName) ??
      (/^[0-9]{5}$/.test(zipCode) ? undefined : copy.validation.zipCode),
  });

const texts = copy.addressForm;

/**
 * Blanks alone count as missing.
 */
const missing = (value: string, name: string) =>
  value.trim() ? undefined : copy.validation.requiredWithPrefix(name);

/**
 * The PO box check comes first: "P.O. Box" also has forbidden dots but gets the PO box message. An
 * empty line passes, which lets address2 stay empty.
 */
function streetErrorOf(street: string): string | undefined {
  if (isPoBox(street)) return copy.validation.poBox;
  return /^[a-z0-9 -]*$/i.test(street) ? undefined : copy.validation.address;
}

/** Cards don't go to PO boxes. "P.O. Box 5", "POB 7", "Postal code" and "Lockbox 9" are some. */
const isPoBox = (street: string) => poBoxes.some(pattern => pattern.test(street));

/**
 * Separators may repeat, but an "o" must stand between two runs of them, so a long run is not
 * split in many ways.
 */
const poBoxes = [
  /p(ost(al)?)?[.\-\s]*(o(ffice)?[.\-\s]*)?b(ox|in|\d|\b)/i,
  /p(ost(al)?)?[.\-\s]*(o\b|office)[-\s]*\d/i,
  /p(ost(al)?)?[.\-\s]*code/i,
  /box[-\s\b]*\d/i,
  /[\n\r\u2028\u2029]/,
];
