/*
 * Lays out the fields of the form's first step, each under a name that is a key of AccountValues,
 * the same keys under which validateAccount reports its errors.
 */
import {copy} from '#/copy/copy';
import {AccountField} from './AccountField';

const texts = copy.manuallyAddAccount;

/** Browsers must not keep the numbers to offer them again. */
const number = {autoComplete: 'off', keyboardType: 'number'} as const;

/**
 * The two account numbers are compared as text, so 0123 and 123 do not match.
 */
export const NumberFields = () => (
  <>
    <AccountField autoComplete="name" name="ownerName" placeholder={texts.accountOwnerName} />
    <AccountField {...number} name="routingNumber" placeholder={texts.routingNumberv2} />
    <AccountField {...number} name="accountNumber" placeholder={texts.accountNumber} />
    <AccountField {...number} name="confirmAccountNumber" placeholder={texts.confirmAccountNumber} />
    <AccountField autoComplete="off" name="nickname" placeholder={texts.nicknameHeader} />
  </>
);
