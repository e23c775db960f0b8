import {ZENT_PAYDOWN_RATE} from '#/constants/zent';

/** Why a payment does not count towards the payment streak. */
export function getPaymentOffTrackText(
  isPlural: boolean,
  isScheduled: boolean,
  coversMinimum: boolean,
  meetsPaydown: boolean,
) {
  const payment = `Your${isScheduled ? ' scheduled' : ''} ${isPlural ? 'payment(s)' : 'payment'}`;
  const doesNot = isPlural ? "don't" : "doesn't";
  if (coversMinimum && !meetsPaydown) {
    return `${payment} ${isPlural ? 'cover' : 'covers'} your minimum but ${doesNot} meet the ${ZENT_PAYDOWN_RATE}% paydown requirement.`;
  }
  if (meetsPaydown && !coversMinimum) {
    return `${payment} ${isPlural ? 'meet' : 'meets'} the ${ZENT_PAYDOWN_RATE}% paydown requirement, but ${doesNot} cover your minimum payment.`;
  }
  return `${payment} ${doesNot} cover the minimum or the ${ZENT_PAYDOWN_RATE}% paydown requirement.`;
}
