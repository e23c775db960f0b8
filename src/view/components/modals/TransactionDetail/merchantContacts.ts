import type {BrandDetails} from '#/reducers/root/transactions';

/**
 * Addresses through which a merchant can be reached. The data set of brands is not ours: what isn't plainly a web
 * page, a number or a mail address counts as missing.
 */
export const merchantContacts = ({
  helpEmail,
  helpPhoneNumber,
  helpWebsite,
  subscriptionCancellationUrl,
}: BrandDetails) => ({
  cancellation: webAddress(subscriptionCancellationUrl),
  email: helpEmail?.trim() && `mailto:${encodeURIComponent(helpEmail.trim()).replaceAll('%40', '@')}`,
  phone: telephoneAddress(helpPhoneNumber),
  website: webAddress(helpWebsite),
});

const webAddress = (address?: string) => (/^https?:\/\/\S/i.test(address ?? '') ? address : undefined);

function telephoneAddress(text = '') {
  const digits = text.replace(/\D/g, '');
  return digits && `tel:${text.trim().startsWith('+') ? '+' : ''}${digits}`;
}
