import {FETCH_STATUS} from '#/constants/fetchStatus';
import {FormName} from '#/constants/formNames';
import {routerPaths} from '#/constants/routerPaths';
import {copy} from '#/copy/copy';
import {Field, Form} from '#/view/components/fields/Form';
import {SelectOneOfGroup} from '#/view/components/fields/SelectOneOfGroup/SelectOneOfGroup';
import {ModalBodyText} from '#/view/components/sheetParts/ModalBodyText';
import {ModalBody, ModalButtonSection, ModalRow, ModalSheet} from '#/view/components/sheetParts/ModalLayout';
import {Headline} from '#/view/components/text/Headline';
import {useAppSelector} from '#/view/hooks/store';
import {useFetchStatus} from '#/view/hooks/useFetchStatus';
import {useLinkTo} from '#/view/hooks/useLinkTo';
import {useReadFailedAgain} from '#/view/hooks/useReadFailedAgain';
import {InvalidPaymentSources} from './InvalidPaymentSources';
import {PendingPaymentSources} from './PendingPaymentSources';
import {paymentSourceOptionsSelector} from './paymentSourceOptions';

interface PaymentSourceSheetProps {
  cancelAction: () => void;
  /** Called before the member leaves for the page on which accounts are added. */
  onAddAccount: () => void;
  onSubmit: (paymentSourceId: number) => void;
  paymentSourceId: number | null;
}

/** The sheet on which the member chooses the account to pay from. */
export const PaymentSourceSheet = ({
  cancelAction,
  onAddAccount,
  onSubmit,
  paymentSourceId,
}: PaymentSourceSheetProps) => (
  <Form
    form={FormName.projectedPaymentSourcePicker}
    initialErrors={requireSource({paymentSourceId})}
    initialValues={{paymentSourceId}}
    onSubmit={({values}) => onSubmit(Number(values.paymentSourceId))}
    validate={requireSource}
  >
    {({handleSubmit, isValid}) => (
      <ModalSheet>
        <ModalBody>
          <PaymentSources cancelAction={cancelAction} onAddAccount={onAddAccount} />
        </ModalBody>
        <ModalButtonSection
          cancelProps={{onPress: cancelAction, tracking: {location: LOCATION, trigger: 'close'}}}
          submitProps={{
            disabled: !isValid,
            label: copy.done,
            onPress: handleSubmit,
            sends: false,
            testID: 'confirmPaymentSource',
            tracking: {location: LOCATION, trigger: 'submit'},
          }}
        />
      </ModalSheet>
    )}
  </Form>
);

const requireSource = ({paymentSourceId}: {paymentSourceId: number | null}) =>
  paymentSourceId === null ? {paymentSourceId: copy.required} : {};

/** Every account of the member, those that can't pay first. */
function PaymentSources({
  cancelAction,
  onAddAccount,
}: Pick<PaymentSourceSheetProps, 'cancelAction' | 'onAddAccount'>) {
  useReadFailedAgain();
  const linkTo = useLinkTo();
  const options = useAppSelector(paymentSourceOptionsSelector);
  const status = useFetchStatus('paymentSources');
  if (status === FETCH_STATUS.FETCHING) {
    return (
      <ModalRow thin>
        <ModalBodyText>{copy.payments.loadingAccounts}</ModalBodyText>
      </ModalRow>
    );
  }
  if (status === FETCH_STATUS.FAIL) {
    return (
      <>
        <ModalRow thin>
          <Headline>{copy.payments.accountsErrorTitle}</Headline>
        </ModalRow>
        <ModalRow thin>
          <ModalBodyText>{copy.payments.accountsError}</ModalBodyText>
        </ModalRow>
      </>
    );
  }

  return (
    <>
      <ModalRow thin>
        <Headline>{copy.paymentSourceHeader}</Headline>
      </ModalRow>
      <ModalRow thin>
        <ModalBodyText>{copy.paymentSourceBody}</ModalBodyText>
      </ModalRow>
      <InvalidPaymentSources />
      <PendingPaymentSources onOpenUpload={cancelAction} trackingLocation={LOCATION} />
      <Field
        accessibilityLabel={copy.paymentSourceHeader}
        component={SelectOneOfGroup}
        isFlush
        items={options}
        lastItem={{
          ...linkTo(routerPaths.addBankAccount, () => {
            onAddAccount();
            cancelAction();
          }),
          iconName: 'ic_circle_plus',
          text: copy.addAccount,
          tracking: {location: LOCATION, trigger: 'payment-source-connect-account'},
        }}
        lastItemHasBorder
        name="paymentSourceId"
        tracking={{location: LOCATION, trigger: 'payment-source'}}
      />
    </>
  );
}

const LOCATION = 'scheduledPaymentSource';
