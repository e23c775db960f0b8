import {View} from 'react-native';
import {copy} from '#/copy/copy';
import {clearAggregatorState} from '#/services/linkWidget/storage';
import {Field} from '#/view/components/fields/Form';
import {type GroupOption, SelectOneOfGroup} from '#/view/components/fields/SelectOneOfGroup/SelectOneOfGroup';
import {ModalBody, ModalRow} from '#/view/components/sheetParts/ModalLayout';
import {Headline} from '#/view/components/text/Headline';
import {PendingPaymentSources} from '../account/PendingPaymentSources';
import {FormFields} from './formRules';
import {StepButtons, type StepProps} from './StepButtons';

interface EditAutopayPaymentSourceProps extends StepProps {
  onAddNewAccount: () => void;
  /** Another sheet is about to take the place of the form. */
  onLeave?: () => void;
  paymentSourceOptions: readonly GroupOption[];
}

/** The bank account that AutoPay draws from. */
export function EditAutopayPaymentSource({
  onAddNewAccount,
  onCancel,
  onLeave,
  onSubmit,
  paymentSourceOptions,
  ...step
}: EditAutopayPaymentSourceProps) {
  const {entryPoint, location} = step.tracking;
  const submit = () => {
    clearAggregatorState();
    onSubmit();
  };
  return (
    <View testID="edit-autopay-payment-source">
      <ModalBody>
        <ModalRow thin>
          <Headline>{copy.autopay.paymentSourceTitle}</Headline>
        </ModalRow>
        <PendingPaymentSources onOpenUpload={onLeave} trackingLocation={location} />
        <Field
          accessibilityLabel={copy.autopay.paymentSourceTitle}
          component={SelectOneOfGroup}
          isFlush
          items={paymentSourceOptions}
          lastItem={{iconName: 'ic_circle_plus', onPress: onAddNewAccount, text: copy.addAccount}}
          lastItemHasBorder
          name={FormFields.paymentSourceId}
          tracking={{entryPoint, location}}
        />
      </ModalBody>
      <StepButtons {...step} onBack={onCancel} onSubmit={submit} testID="submit-autopay-payment-source" />
    </View>
  );
}
