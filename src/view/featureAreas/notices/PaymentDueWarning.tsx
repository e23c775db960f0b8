import {setRoute} from '#/actions/creators';
import {routerPaths} from '#/constants/routerPaths';
import {copy} from '#/copy/copy';
import {BlockedCardNotice} from '#/view/components/modals/BlockedCardNotice';
import {useAppDispatch} from '#/view/hooks';

const {body, header, makeAPayment, payLater} = copy.paymentDueWarning;

/** Warns a member who is behind that the card will stop working. */
export function PaymentDueWarning({cancelAction}: {cancelAction: () => void}) {
  const dispatch = useAppDispatch();
  const pay = () => {
    dispatch(setRoute(routerPaths.payments));
    cancelAction();
  };
  return (
    <BlockedCardNotice
      body={body}
      cancelProps={{
        label: payLater,
        onPress: cancelAction,
        testID: `${TEST_ID}-pay-later-button`,
        tracking: {location: TEST_ID, trigger: 'pay-later'},
      }}
      header={header}
      submitProps={{
        label: makeAPayment,
        onPress: pay,
        testID: `${TEST_ID}-make-a-payment-button`,
        tracking: {location: TEST_ID, trigger: 'make-a-payment'},
      }}
      testID={TEST_ID}
    />
  );
}

const TEST_ID = 'payment-due-warning-modal';
