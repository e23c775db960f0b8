import type {ReactNode} from 'react';
import {StyleSheet} from 'react-native';
import {copy} from '#/copy/copy';
import {EXTERNAL_LINKS} from '#/services/externalLinks';
import {Link} from '#/view/components/buttons/Link';
import {FontIcon} from '#/view/components/icons/FontIcon';
import {Spacing} from '#/view/components/layout/Spacing';
import {LearnMoreLink} from '#/view/components/sheetParts/ActivityFeedItemDescriptionRow';
import {ModalRow} from '#/view/components/sheetParts/ModalLayout';
import {Text} from '#/view/components/text/Text';
import {BASE_SPACING_UNIT} from '#/view/styles/theme';
import type {PaymentOrCredit} from './paymentOrCreditTexts';

/** Where a payment stands, unless it is simply done. */
export function PaymentState({payment}: {payment: PaymentOrCredit}) {
  const {canceled, inProgress, issueWithPaymentAccount, posted, returned} = copy.paymentStates;
  if (payment.isCanceled) return <StateRow title={canceled} />;
  if (payment.isPaymentReturned) {
    return (
      <ModalRow style={styles.returned} thin>
        <StateTitle>{returned.title}</StateTitle>
        <Link isExternal openInExternalApp to={EXTERNAL_LINKS.whyPaymentFailed}>
          <FontIcon color="gray" iconName="ic_questionmark" />
        </Link>
      </ModalRow>
    );
  }
  if (payment.isPaymentFailed) {
    const {subtitle, title} = issueWithPaymentAccount;
    return (
      <StateRow title={title}>
        {subtitle(<LearnMoreLink to={EXTERNAL_LINKS.invalidPaymentSource} />)}
      </StateRow>
    );
  }
  if (payment.isPending) return <StateRow title={inProgress.title}>{inProgress.subtitle}</StateRow>;
  if (payment.onHold) return <StateRow title={posted.title}>{posted.subtitle}</StateRow>;
  return null;
}

const StateRow = ({children, title}: {children?: ReactNode; title: string}) => (
  <ModalRow thin verticalizeContent>
    <StateTitle>{title}</StateTitle>
    {children && (
      <Spacing top={1}>
        <Text color="gray" size="small">
          {children}
        </Text>
      </Spacing>
    )}
  </ModalRow>
);

const StateTitle = ({children}: {children: string}) => (
  <Text color="darkGray" weight="thick">
    {children}
  </Text>
);

const styles = StyleSheet.create({
  returned: {gap: BASE_SPACING_UNIT, justifyContent: 'flex-start'},
});
