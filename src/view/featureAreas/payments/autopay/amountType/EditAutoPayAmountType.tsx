import {View} from 'react-native';
import {copy} from '#/copy/copy';
import {clearAggregatorState} from '#/services/linkWidget/storage';
import {ModalBody, ModalHeaderWithClose, ModalRow} from '#/view/components/sheetParts/ModalLayout';
import {Headline} from '#/view/components/text/Headline';
import {useModal} from '#/view/hooks/useModal';
import {StepButtons, type StepProps} from '../StepButtons';
import {AmountTypeSelector} from './AmountTypeSelector';
import {ConfirmPayAtLeastMinimumContainer} from './ConfirmPayAtLeastMinimum';
import {CustomAmountContainer} from './CustomAmountContainer';

/** How much AutoPay pays each month. */
export function EditAutoPayAmountType({onCancel, ...step}: StepProps) {
  const confirmation = useModal();
  const {formValid, tracking} = step;
  if (confirmation.visible) return <ConfirmPayAtLeastMinimumContainer hideModal={confirmation.hideModal} />;

  const close = () => {
    clearAggregatorState();
    onCancel();
  };
  const title = <Headline>{copy.autopay.amountTypeTitle}</Headline>;
  return (
    <View testID="edit-autopay-amount-type">
      {!formValid && (
        <ModalHeaderWithClose
          cancelAction={close}
          left={title}
          leftAlign
          tracking={{entryPoint: tracking.entryPoint ?? undefined, location: tracking.location}}
        />
      )}
      <ModalBody>
        {formValid && <ModalRow thin>{title}</ModalRow>}
        <AmountTypeSelector tracking={tracking} />
        <CustomAmountContainer askToPayLess={confirmation.showModal} tracking={tracking} />
      </ModalBody>
      <StepButtons {...step} onBack={formValid ? onCancel : undefined} testID="submit-autopay-amount-type" />
    </View>
  );
}
