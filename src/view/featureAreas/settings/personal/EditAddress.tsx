import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {analyticsEvents} from '#/constants/analyticsEvents';
import {FormName} from '#/constants/formNames';
import {copy} from '#/copy/copy';
import {stateNames} from '#/copy/stateNames';
import {userSelector} from '#/selectors/user';
import {Field} from '#/view/components/fields/Form/Field';
import {FieldError} from '#/view/components/fields/Form/FieldError';
import {Form} from '#/view/components/fields/Form/Form';
import {FormError} from '#/view/components/fields/Form/FormError';
import type {FormContentProps} from '#/view/components/fields/Form/types';
import {Select} from '#/view/components/fields/Select';
import {PIIWrapper} from '#/view/components/layout/PIIWrapper';
import {ModalBody, ModalButtonSection, ModalSheet} from '#/view/components/sheetParts/ModalLayout';
import {DeprecatedModalHeader} from '#/view/components/sheetParts/ModalLayout/ModalHeader';
import {Text} from '#/view/components/text/Text';
import {useAppSelector} from '#/view/hooks/store';
import theme from '#/view/styles/theme';
import {SettingsField} from './SettingsField';
import {type AddressValues, validateAddress} from './validateAddress';

/** Takes a new postal address. The accepted change closes the sheet by itself. */
export function EditAddress({cancelAction}: {cancelAction: () => void}) {
  const {address1, address2, city, stateCode, zipCode} = useAppSelector(userSelector);
  const [initialValues] = useState<AddressValues>({
    address1: address1 ?? '',
    address2: address2 ?? '',
    city: city ?? '',
    stateCode: stateCode ?? '',
    zipCode: zipCode ?? '',
  });
  return (
    <ModalSheet testID="editAddressForm">
      <DeprecatedModalHeader cancelAction={cancelAction} title={texts.title} trackingLocation="settings" />
      <Form
        component={AddressContent}
        form={FormName.address}
        initialValues={initialValues}
        onSubmitSuccess={cancelAction}
        validate={validateAddress}
      />
    </ModalSheet>
  );
}

const AddressContent = ({dirty, handleSubmit, isSubmitting, values}: FormContentProps<AddressValues>) => (
  <>
    <ModalBody style={styles.fields}>
      <SettingsField autoComplete="address-line1" label={texts.address1} name="address1" />
      <SettingsField autoComplete="address-line2" label={texts.address2} name="address2" />
      <SettingsField label={texts.city} name="city" />
      <View style={styles.state}>
        <Text aria-hidden color="gray" size="small">
          {texts.state}
        </Text>
        <PIIWrapper>
          <Field
            accessibilityLabel={texts.state}
            component={Select}
            defaultValue={values.stateCode}
            name="stateCode"
            onChange={recordStateChange}
            nativeStyles={{value: styles.picked, wrapper: styles.picker}}
            options={stateCodeOptions}
          />
        </PIIWrapper>
        <FieldError hasTopPadding={false} name="stateCode" />
      </View>
      <SettingsField
        autoComplete="postal-code"
        keyboardType="number"
        label={texts.zipCode}
        name="zipCode"
        parse={withoutBlanks}
        testID="zipcodeField"
        trigger="zip-code"
      />
      <FormError />
    </ModalBody>
    <ModalButtonSection
      submitProps={{
        disabled: !dirty,
        label: copy.save,
        onPress: handleSubmit,
        sends: true,
        submitting: isSubmitting,
        submittingText: copy.saving,
        testID: 'submitAddress',
        tracking: {location: 'settings', trigger: 'address-save'},
      }}
    />
  </>
);

const texts = copy.addressForm;

const stateCodeOptions = Object.entries(stateNames).map(([value, label]) => ({label, value}));

/** A blank that came along with a pasted code would be refused, and nobody sees it. */
const withoutBlanks = (entered: unknown) => String(entered).replace(/\s/g, '');

const recordStateChange = () => analyticsEvents.ON_CHANGE.record({location: 'settings', trigger: 'state'});

const styles = StyleSheet.create({
  fields: {gap: 16, paddingBottom: 16, paddingHorizontal: 24, paddingTop: 20},
  picked: {marginLeft: 15},
  picker: {borderColor: theme.colors.lightGray, borderWidth: 1},
  state: {gap: 4},
});
