import {useState} from 'react';
import {Platform, StyleSheet, View} from 'react-native';
import {FormName} from '#/constants/formNames';
import {copy} from '#/copy/copy';
import {incomeSelector} from '#/selectors/incomeUpdate';
import {Field} from '#/view/components/fields/Form/Field';
import {FieldError} from '#/view/components/fields/Form/FieldError';
import {Form} from '#/view/components/fields/Form/Form';
import {FormOrFirstFieldError} from '#/view/components/fields/Form/FormOrFirstFieldError';
import {FramedInput} from '#/view/components/fields/Form/FramedInput';
import type {FormContentProps} from '#/view/components/fields/Form/types';
import {Select} from '#/view/components/fields/Select';
import {VerticalReveal} from '#/view/components/layout/VerticalReveal';
import {ModalButtonSection} from '#/view/components/sheetParts/ModalLayout';
import {Text} from '#/view/components/text/Text';
import {useAppSelector} from '#/view/hooks/store';
import theme from '#/view/styles/theme';
import {formatDollarInput, parseDollarInput} from './dollarInput';

const {cancelButtonCta, form: texts, incomeDescription, submitButtonCta} = copy.incomeUpdateModal;
const statuses = texts.employmentStatusOptions;

const EMPLOYMENT_STATUS_OPTIONS = [
  {label: statuses.employed, value: 'EMPLOYED'},
  {label: statuses.unemployed, value: 'UNEMPLOYED'},
  {label: statuses.selfEmployed, value: 'SELF_EMPLOYED'},
  {label: statuses.retired, value: 'RETIRED'},
  {label: statuses.selectAnOption, value: ''},
];

interface IncomeValues {
  /** Digits only, as the housing cost. */
  annualIncome: string;
  employmentStatus: string;
  housingCost: string;
}

interface IncomeUpdateFormProps {
  /** Called by "Not right now", and once the figures are saved. */
  dismissModal: () => void;
  trackingLocation: string;
}

/** Income, employment and housing cost, filled in with what the member stated last. */
export function IncomeUpdateForm({dismissModal, trackingLocation}: IncomeUpdateFormProps) {
  const {annualIncome, employmentStatus, housingCost} = useAppSelector(incomeSelector);
  return (
    <Form<IncomeValues>
      form={FormName.incomeUpdate}
      initialValues={{
        annualIncome: annualIncome ? String(annualIncome) : '',
        employmentStatus: employmentStatus ?? '',
        housingCost: housingCost ? String(housingCost) : '',
      }}
      onSubmitSuccess={dismissModal}
      validate={validate}
    >
      {form => (
        <IncomeUpdateFormContent {...form} dismissModal={dismissModal} trackingLocation={trackingLocation} />
      )}
    </Form>
  );
}

function validate({annualIncome, employmentStatus, housingCost}: IncomeValues) {
  return {
    ...(!annualIncome && {annualIncome: texts.annualIncomeIsRequired}),
    ...(!employmentStatus && {employmentStatus: texts.employmentStatusIsRequired}),
    ...(!housingCost && {housingCost: texts.housingCostIsRequired}),
  };
}

function IncomeUpdateFormContent({
  dismissModal,
  formError,
  handleSubmit,
  isSubmitting,
  trackingLocation,
  values,
}: FormContentProps<IncomeValues> & IncomeUpdateFormProps) {
  const [isExplained, setExplained] = useState(false);
  return (
    <>
      <View style={styles.fields}>
        <View>
          <DollarField
            label={texts.annualIncome}
            maxLength={20}
            name="annualIncome"
            onBlur={() => setExplained(false)}
            onFocus={() => setExplained(true)}
          />
          <VerticalReveal revealed={isExplained}>
            <Text color="gray" size="small" style={styles.explanation}>
              {incomeDescription}
            </Text>
          </VerticalReveal>
        </View>
        <View style={styles.field}>
          <Text aria-hidden color="gray" size="small">
            {texts.employmentStatus}
          </Text>
          <Field
            accessibilityLabel={texts.employmentStatus}
            component={Select}
            defaultValue={values.employmentStatus}
            name="employmentStatus"
            nativeStyles={{
              value: [styles.status, !values.employmentStatus && styles.noStatus],
              wrapper: styles.select,
            }}
            onOpen={() => setExplained(false)}
            options={EMPLOYMENT_STATUS_OPTIONS}
            toggleIcon={false}
          />
          <FieldError hasTopPadding={false} name="employmentStatus" />
        </View>
        <DollarField label={texts.housingCost} name="housingCost" />
        {formError ? <FormOrFirstFieldError /> : null}
      </View>
      <ModalButtonSection
        cancelProps={{
          label: cancelButtonCta,
          onPress: dismissModal,
          tracking: {location: trackingLocation, trigger: 'Cancel'},
        }}
        submitProps={{
          label: submitButtonCta,
          onPress: handleSubmit,
          sends: true,
          submitting: isSubmitting,
          submittingText: texts.submitting,
          tracking: {location: trackingLocation, trigger: 'Submit'},
        }}
      />
    </>
  );
}

interface DollarFieldProps {
  label: string;
  maxLength?: number;
  name: keyof IncomeValues;
  onBlur?: () => void;
  onFocus?: () => void;
}

const DollarField = (props: DollarFieldProps) => (
  <Field
    {...props}
    autoCapitalize="none"
    component={FramedInput}
    format={value => formatDollarInput(value as string)}
    inputMode="numeric"
    parse={(entered, previous) => parseDollarInput(entered as string, previous as string)}
    placeholder={props.label}
    returnKeyType="done"
    type={Platform.OS === 'web' ? 'text' : 'number'}
  />
);

const styles = StyleSheet.create({
  explanation: {paddingTop: 8},
  field: {gap: 4},
  fields: {gap: 16, paddingBottom: 16, paddingHorizontal: 24},
  noStatus: {color: theme.colors.lightGray},
  /** As the inputs above and below. */
  select: {borderColor: theme.colors.lightGray, borderWidth: 1},
  status: {color: theme.colors.black, marginLeft: 15},
});
