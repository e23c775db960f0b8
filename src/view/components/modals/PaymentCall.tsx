import {routerPaths} from '#/constants/routerPaths';
import {useLinkTo} from '#/view/hooks/useLinkTo';
import {BlockedCardNotice} from './BlockedCardNotice';

interface PaymentCallProps {
  cancelAction: () => void;
  texts: {body: string; header: string; makeAPayment: string};
  /** The way out without a payment. */
  later: {label: string; testID: string; trigger: string};
  testID: string;
}

/** Calls on a member who is behind to make a payment now. */
export function PaymentCall({cancelAction, later, testID, texts}: PaymentCallProps) {
  const linkTo = useLinkTo();
  return (
    <BlockedCardNotice
      body={texts.body}
      cancelProps={{
        label: later.label,
        onPress: cancelAction,
        testID: later.testID,
        tracking: {location: testID, trigger: later.trigger},
      }}
      header={texts.header}
      submitProps={{
        ...linkTo(routerPaths.payments, cancelAction),
        label: texts.makeAPayment,
        sends: false,
        testID: `${testID}-make-a-payment-button`,
        tracking: {location: testID, trigger: 'make-a-payment'},
      }}
      testID={testID}
    />
  );
}
