import {useEffect, useEffectEvent} from 'react';
import {routerPaths} from '#/constants/routerPaths';
import {copy} from '#/copy/copy';
import {accountIdsSelector} from '#/selectors/paymentSources';
import {Pressable} from '#/view/components/buttons/Pressable';
import {Spacing} from '#/view/components/layout/Spacing';
import {useAppSelector} from '#/view/hooks/store';
import {useInterruptedPayment} from '#/view/hooks/useInterruptedPayment';
import {useLinkTo} from '#/view/hooks/useLinkTo';
import {AddBankAccount} from './AddBankAccount';

/** The same choice as a page of its own. Whoever has come here from a payment finds the way back to it. */
export function AddBankAccountPage() {
  const {payment} = useInterruptedPayment();
  const accountIds = useAppSelector(accountIdsSelector);
  const backToPayment = useLinkTo()(routerPaths.payments);
  const hasNewAccount = payment && accountIds.some(id => !payment.knownAccounts.includes(id));
  const goBack = useEffectEvent(() => backToPayment.onPress());
  useEffect(() => {
    if (hasNewAccount) goBack();
  }, [hasNewAccount]);
  return (
    <>
      <AddBankAccount showHeader={false} />
      {payment && (
        <Spacing top={2}>
          <Pressable {...backToPayment} color="white" text={copy.addBankAccount.backToPayment} />
        </Spacing>
      )}
    </>
  );
}
