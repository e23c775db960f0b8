import {activateModal} from '#/actions/creators';
import {analyticsEvents} from '#/constants/analyticsEvents';
import {ModalName} from '#/constants/modalNames';
import {copy} from '#/copy/copy';
import {Tag} from '#/view/components/atoms/Tag';
import {canOpen} from '#/view/components/canOpen';
import {useAppDispatch, useAppSelector} from '#/view/hooks';
import {AccountRow} from './AccountRow';
import {invalidPaymentSourcesSelector} from './paymentSourceOptions';

/** The accounts from which the bank returned a payment. Pressing one tells why. */
export function InvalidPaymentSources() {
  const dispatch = useAppDispatch();
  const sources = useAppSelector(invalidPaymentSourcesSelector);
  const canExplain = canOpen(ModalName.invalidPaymentSource);
  return sources.map(({depositoryType, id, label, lastAuthCode}) => {
    const explain = () => {
      analyticsEvents.ON_PRESS.record({
        id,
        lastAuthCode,
        location: 'payment-source-modal',
        trigger: 'invalid-payment-account',
      });
      const data = {depositoryType, id, label, lastAuthCode};
      dispatch(activateModal({data, modalName: ModalName.invalidPaymentSource}));
    };
    return (
      <AccountRow key={id} label={label} onPress={canExplain ? explain : undefined}>
        {depositoryType && <Tag color="gray" text={depositoryType} />}
        <Tag text={copy.invalid} />
      </AccountRow>
    );
  });
}
