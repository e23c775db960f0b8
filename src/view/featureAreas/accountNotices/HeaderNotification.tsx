import {useEffect} from 'react';
import {createStructuredSelector} from 'reselect';
import {analyticsEvents} from '#/constants/analyticsEvents';
import {CardStatusCode} from '#/constants/card';
import {ModalName} from '#/constants/modalNames';
import type {RootState} from '#/reducers/root/types';
import {
  cardStatusSelector,
  pendingProcessorPaymentAmountSelector,
  remainingMinPaySelector,
} from '#/selectors/card';
import {dashboardUserStateSelector} from '#/selectors/paymentStatus';
import {scheduledPaymentsTotalAmountSelector} from '#/selectors/scheduledPayments';
import {
  closedStatementBalanceSelector,
  closedStatementRemainingBalanceSelector,
} from '#/selectors/statements';
import {RegisteredModal} from '#/view/components/modals/RegisteredModal';
import {useAppSelector} from '#/view/hooks/store';
import {useModal} from '#/view/hooks/useModal';
import {HeaderNotificationCard} from './HeaderNotificationCard';

/** The payment status with the two sheets it may open. A closed account has none. */
export function HeaderNotification({loading}: {loading: boolean}) {
  const userState = useAppSelector(dashboardUserStateSelector);
  const cardStatus = useAppSelector(cardStatusSelector);
  const activation = useModal();
  const bankAccount = useModal();
  const viewedFacts = useAppSelector(viewedFactsSelector);
  useEffect(() => {
    if (!loading) {
      analyticsEvents.WIDGET_VIEWED.record({...viewedFacts, type: 'header-notification', userState});
    }
  }, [loading, userState, viewedFacts]);

  if (cardStatus === CardStatusCode.CLOSED) return null;
  return (
    <>
      <HeaderNotificationCard
        loading={loading}
        showActivateCardModal={activation.showModal}
        showBankAccountModal={bankAccount.showModal}
        userState={userState}
      />
      <RegisteredModal
        hideModal={activation.hideModal}
        modalName={ModalName.activateCard}
        visible={activation.visible}
      />
      <RegisteredModal
        hideModal={bankAccount.hideModal}
        modalName={ModalName.addBankAccount}
        visible={bankAccount.visible}
      />
    </>
  );
}

/** The amounts behind the state. The record stays the same one until one of them changes. */
const viewedFactsSelector = createStructuredSelector({
  closedStatementBalance: closedStatementBalanceSelector,
  closedStatementRemainingBalance: closedStatementRemainingBalanceSelector,
  delinquencyBucket: ({settlementOffers}: RootState) => settlementOffers.delinquencyBucket,
  discountPercentageOff: ({settlementOffers}: RootState) => settlementOffers.discountPercentageOff,
  offerEndDate: ({settlementOffers}: RootState) => settlementOffers.offerEndDate,
  pendingProcessorPaymentAmount: pendingProcessorPaymentAmountSelector,
  remainingMinPay: remainingMinPaySelector,
  scheduledPaymentsTotalAmount: scheduledPaymentsTotalAmountSelector,
  totalAmountOwed: ({settlementOffers}: RootState) => settlementOffers.totalAmountOwed,
});
