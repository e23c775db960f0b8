import {analyticsEvents} from '#/constants/analyticsEvents';
import {copy} from '#/copy/copy';
import {InvalidPaymentSource} from '#/view/components/modals/InvalidPaymentSource';
import {Tag} from '#/view/components/rows/Tag';
import {useAppSelector} from '#/view/hooks/store';
import {useModal} from '#/view/hooks/useModal';
import {AccountRow} from './AccountRow';
import {invalidPaymentSourcesSelector} from './paymentSourceOptions';

/** The accounts from which the bank returned a payment. Pressing one tells why. */
export const InvalidPaymentSources = () =>
  useAppSelector(invalidPaymentSourcesSelector).map(source => (
    <InvalidPaymentSourceRow key={source.id} source={source} />
  ));

type InvalidSource = ReturnType<typeof invalidPaymentSourcesSelector>[number];

function InvalidPaymentSourceRow({
  source: {depositoryType, id, label, lastAuthCode},
}: {
  source: InvalidSource;
}) {
  const {hideModal, showModal, visible} = useModal();
  const explain = () => {
    analyticsEvents.ON_PRESS.record({
      id,
      lastAuthCode,
      location: 'payment-source-modal',
      trigger: 'invalid-payment-account',
    });
    showModal();
  };
  return (
    <>
      <AccountRow label={label} onPress={explain}>
        {depositoryType && <Tag color="gray" text={depositoryType} />}
        <Tag text={copy.invalid} />
      </AccountRow>
      <InvalidPaymentSource {...{depositoryType, hideModal, id, label, lastAuthCode, visible}} />
    </>
  );
}
