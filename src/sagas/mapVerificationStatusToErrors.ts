import {BankAccountVerificationStatus as Status} from '#/constants/bankAccountVerification';
import type {FormRejection} from '#/constants/formNames';
import {copy} from '#/copy/copy';
import {GENERIC_ERROR_MESSAGE} from '#/copy/messages';

const texts = copy.bankAccountVerificationErrors;

/**
 * What the form of a bank account says about the back-end's finding. With an `errorCode` comes a sentence that ends
 * in a link, which the form puts in the place of the text given here.
 */
export function mapVerificationStatusToErrors(status: unknown): FormRejection {
  switch (status) {
    case Status.InvalidRoutingNumber:
    case Status.InvalidRoutingNumberFormat:
      return {fieldErrors: {routingNumber: texts.invalidRoutingNumber}};
    case Status.InvalidAccountNumberFormat:
      return {
        fieldErrors: {
          accountNumber: texts.invalidAccountNumberFormat,
          confirmAccountNumber: texts.invalidAccountNumberFormat,
        },
      };
    case Status.InvalidAccountNumber:
      return {
        fieldErrors: {
          accountNumber: texts.invalidAccountNumber,
          confirmAccountNumber: texts.invalidAccountNumber,
          routingNumber: texts.invalidAccountNumber,
        },
      };
    case Status.AccountClosed:
      return {formError: texts.accountClosed};
    case Status.AccountRisky:
      return {formError: texts.accountFrozen};
    case Status.InsufficientFundsOrRisky:
      return {formError: texts.insufficientFunds};
    case Status.PrepaidDebit:
      return {formError: texts.prepaidDebit};
    case Status.AlreadyTried:
      return {formError: texts.alreadyTried};
    case Status.NonDepositoryAccount:
    case Status.AmexCheck:
    case Status.NegativeAccount:
    case Status.BadAccountsList:
    case Status.GovFinancialInstitution:
      return {data: {errorCode: Status.GovFinancialInstitution}, formError: GENERIC_ERROR_MESSAGE};
    default:
      return {data: {errorCode: Status.Undefined}, formError: GENERIC_ERROR_MESSAGE};
  }
}
