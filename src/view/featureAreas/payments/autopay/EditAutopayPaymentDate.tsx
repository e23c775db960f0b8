import {View} from 'react-native';
import {copy} from '#/copy/copy';
import {Field} from '#/view/components/fields/Form';
import {ModalBody, ModalRow} from '#/view/components/sheetParts/ModalLayout';
import {Headline} from '#/view/components/text/Headline';
import {AutopayDatePicker} from './AutopayDatePicker';
import {FormFields} from './formRules';
import {StepButtons, type StepProps} from './StepButtons';

interface EditAutopayPaymentDateProps extends StepProps {
  paymentDate?: Date | null;
}

/** The day of the month on which AutoPay pays. */
export const EditAutopayPaymentDate = ({onCancel, paymentDate, ...step}: EditAutopayPaymentDateProps) => (
  <View testID="edit-autopay-payment-date">
    <ModalBody>
      <ModalRow thin>
        <Headline>{copy.autopay.paymentDateTitle}</Headline>
      </ModalRow>
      <ModalRow style={{paddingHorizontal: 0}} thin>
        <Field
          component={AutopayDatePicker}
          name={FormFields.paymentDate}
          paymentDate={paymentDate}
          tracking={{entryPoint: step.tracking.entryPoint, location: step.tracking.location}}
        />
      </ModalRow>
    </ModalBody>
    <StepButtons {...step} onBack={onCancel} testID="submit-autopay-payment-date" />
  </View>
);
