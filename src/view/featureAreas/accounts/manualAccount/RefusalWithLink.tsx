/*
 * Turns a finding of the back-end into an error text with a link inside it. A government
 * institution gets its own text and a page to read; every other finding gets the general text and
 * a link for writing to support.
 */
import {BankAccountVerificationStatus} from '#/constants/bankAccountVerification';
import {copy} from '#/copy/copy';
import {EXTERNAL_LINKS} from '#/services/externalLinks';
import {Link} from '#/view/components/buttons/Link';
import {Text} from '#/view/components/text/Text';
import {TRACKING_LOCATION} from './trackingLocation';

/**
 * The two texts used here are functions that take the link as an argument, so the copy decides
 * where in the sentence it stands.
 */
const texts = copy.bankAccountVerificationErrors;

/** Says why the account can't be added, and where the member finds out more. */
export const RefusalWithLink = ({finding}: {finding: BankAccountVerificationStatus}) => (
  <Text color="errorText" size="small" weight="thick">
    {finding === BankAccountVerificationStatus.GovFinancialInstitution
      ? texts.accountCannotBeUsed(
          <ErrorCallToActionLink
            text={copy.manuallyAddAccount.learnMore}
            to={EXTERNAL_LINKS.accountCannotBeUsedToMakePayments}
            trigger="account-cannot-be-used-learn-more"
          />,
        )
      : texts.genericError(
          <ErrorCallToActionLink
            text={copy.manuallyAddAccount.contactSupport}
            to={EXTERNAL_LINKS.dynamic.mailToSupport}
            trigger="contact-support"
          />,
        )}
  </Text>
);

/**
 * Repeats the colour, size and weight of the text around it, so that only the underline sets the
 * link apart.
 */
const ErrorCallToActionLink = ({text, to, trigger}: {text: string; to: string; trigger: string}) => (
  <Link isExternal isText openInExternalApp to={to} tracking={{location: TRACKING_LOCATION, trigger}}>
    <Text color="errorText" size="small" underline weight="thick">
      {text}
    </Text>
  </Link>
);
