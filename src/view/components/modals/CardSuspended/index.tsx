import {setRoute} from '#/actions/creators';
import {routerPaths} from '#/constants/routerPaths';
import {copy} from '#/copy/copy';
import {useAppDispatch} from '#/view/hooks/store';
import {BlockedCardNotice} from '../BlockedCardNotice';

const {body, header, keepSuspended, makeAPayment} = copy.cardSuspendedNotification;

/** Tells what the suspension of the card means, and how to end it. */
export function CardSuspendedModalContent({cancelAction}: {cancelAction: () => void}) {
  const dispatch = useAppDispatch();
  const pay = () => {
    dispatch(setRoute(routerPaths.payments));
    cancelAction();
  };
  return (
    <BlockedCardNotice
      body={body}
      cancelProps={{
        label: keepSuspended,
        onPress: cancelAction,
        testID: `${TEST_ID}-keep-suspended-button`,
        tracking: {location: TEST_ID, trigger: 'keep-card-suspended'},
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

const TEST_ID = 'card-suspended-notification-modal';
