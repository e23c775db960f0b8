import {useState} from 'react';
import {View} from 'react-native';
import type {AutopayFormValues} from '#/actions/sheets';
import {setSelectedDayFromPaymentDate} from '#/constants/autopayDay';
import {AutopayFormSteps} from '#/constants/payments';
import {copy} from '#/copy/copy';
import {autopayAmountText} from '#/selectors/autopayAmountText';
import {autopayEnabledSelector} from '#/selectors/autopaySettings';
import {FormOrFirstFieldError} from '#/view/components/fields/Form';
import {Toggle} from '#/view/components/fields/Toggle';
import {trackedPress} from '#/view/components/press/trackedPress';
import {ModalBody, ModalButtonSection, ModalRow} from '#/view/components/sheetParts/ModalLayout';
import {Headline} from '#/view/components/text/Headline';
import {useAppSelector} from '#/view/hooks/store';
import {ChoiceRow} from '../../ChoiceRow';
import type {StepProps} from '../StepButtons';
import {AutoPayTermsLink} from './AutoPayTermsLink';

interface EditAutoPaySummaryProps
  extends Pick<StepProps, 'onCancel' | 'onSubmit' | 'tracking'>,
    Pick<AutopayFormValues, 'amountType' | 'customAmount' | 'paymentDate'> {
  onDisable: () => void;
  /** Absent while the account is gone or can't be used. */
  paymentSourceLabel?: string;
  routeToFormStep: (step: AutopayFormSteps) => void;
  submitting: boolean;
}

/** What will be saved, each part open to change by a press, and what the member agrees to. */
export function EditAutoPaySummary({
  amountType,
  customAmount,
  onCancel,
  onDisable,
  onSubmit,
  paymentDate,
  paymentSourceLabel = '',
  routeToFormStep,
  submitting,
  tracking,
}: EditAutoPaySummaryProps) {
  const enabled = useAppSelector(autopayEnabledSelector);
  // After a change without an answer it is unknown, and may be turned off all the same.
  const [wasEnabled] = useState(enabled === true);
  const isEnabled = enabled ?? wasEnabled;
  const {entryPoint, location} = tracking;
  const dayOfMonth = setSelectedDayFromPaymentDate(paymentDate);
  const rows = [
    [AutopayFormSteps.amountType, copy.autopay.pay, autopayAmountText({amountType, customAmount})],
    [AutopayFormSteps.paymentSource, copy.from, paymentSourceLabel],
    [
      AutopayFormSteps.paymentDate,
      copy.autopay.whenLabel,
      dayOfMonth === null ? '' : copy.autopay.dayOfMonth(dayOfMonth),
    ],
  ] as const;
  return (
    <View testID="edit-autopay-summary">
      <ModalBody>
        <ModalRow thin>
          <Headline>{copy.autopay.summaryTitle}</Headline>
          {isEnabled && (
            <Toggle
              accessibilityLabel={copy.autopay.title}
              active
              onPress={
                submitting ? undefined : trackedPress({entryPoint, location, trigger: 'disable'}, onDisable)
              }
              testID="toggle-autopay-edit-autopay-summary"
              tracking={{entryPoint, location, trigger: 'toggle-autopay'}}
            />
          )}
        </ModalRow>
        {rows.map(([step, label, value]) => (
          <ChoiceRow
            key={step}
            label={label}
            margin={[0]}
            // What is being saved stays as it is shown.
            onPress={
              submitting
                ? undefined
                : trackedPress({entryPoint, location, trigger: step}, () => routeToFormStep(step))
            }
            padding={[3, 1]}
            value={value}
            withBorder
          />
        ))}
        <ModalRow borderBottomWidth="0px" thin verticalizeContent>
          <AutoPayTermsLink tracking={{entryPoint, location, trigger: 'disclaimer'}} />
          <FormOrFirstFieldError hasTopPadding />
        </ModalRow>
      </ModalBody>
      <ModalButtonSection
        cancelProps={{label: copy.cta.close, onPress: onCancel, tracking: {...tracking, trigger: 'cancel'}}}
        submitProps={{
          label: copy.save,
          onPress: onSubmit,
          submitting,
          sends: true,
          submittingText: copy.saving,
          testID: 'submit-edit-autopay-summary',
          tracking: {...tracking, trigger: 'submit'},
        }}
      />
    </View>
  );
}
