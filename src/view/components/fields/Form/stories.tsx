/*
 * Shows one address form in the catalogue twice, on a page and in a sheet that a button opens. Its
 * three fields use different controls and are all required. Saving with a gap marks the empty
 * fields, while saving a full form is refused, which brings up the error of the whole form.
 */
import {View} from 'react-native';
import {withModals, withWrapper} from '#/catalogue/decorators';
import type {StoryGroup} from '#/catalogue/stories';
import {Pressable} from '#/view/components/buttons/Pressable';
import {Modal} from '#/view/components/sheetParts/Modal';
import {DeprecatedModalHeader} from '#/view/components/sheetParts/ModalLayout/ModalHeader';
import {ModalSheet} from '#/view/components/sheetParts/ModalLayout/ModalSheet';
import {useModal} from '#/view/hooks/useModal';
import {Select} from '../Select';
import {SelectOneOfGroup} from '../SelectOneOfGroup/SelectOneOfGroup';
import {Field} from './Field';
import {FieldError} from './FieldError';
import {Form} from './Form';
import {FormOrFirstFieldError} from './FormOrFirstFieldError';
import {FramedInput} from './FramedInput';
import type {FormContentProps} from './types';

interface Address {
  city: string;
  kind: string;
  state: string;
}

/**
 * Each field needs its key here, even without a value: `validate` goes through the entries of the
 * values, and a submission marks as touched only the names it finds among them.
 */
const start: Address = {city: '', kind: '', state: ''};
const states = ['Alaska', 'Arizona', 'Ohio'].map(label => ({label, value: label}));
const kinds = [
  {id: 'home', label: 'Home', labelDescription: 'Letters and the card go there.', value: 'home'},
  {id: 'work', label: 'Work', labelTagText: 'weekdays', value: 'work'},
];

/**
 * Turns empty values into errors by name: {city: 'Nome', kind: '', state: ''} gives {kind:
 * 'Required', state: 'Required'}. A full form gives an empty object, which counts as valid.
 */
const validate = (values: Address) =>
  Object.fromEntries(Object.entries(values).flatMap(([name, value]) => (value ? [] : [[name, 'Required']])));

/**
 * The names given to `Field` must be keys of `Address`, since values and errors are looked up by
 * them. The select also gets its present value as `defaultValue`, so its default follows the
 * choice.
 */
const AddressFields = ({formError, handleSubmit, values}: FormContentProps<Address>) => (
  <View style={{gap: 16, padding: 20}}>
    <Field component={FramedInput} label="City" name="city" />
    <Field
      accessibilityLabel="State"
      component={Select}
      defaultValue={values.state}
      isGray
      name="state"
      options={[...states, {label: 'Select a state', value: ''}]}
    />
    <FieldError hasTopPadding={false} name="state" />
    <Field accessibilityLabel="Kind of address" component={SelectOneOfGroup} items={kinds} name="kind" />
    {formError ? <FormOrFirstFieldError /> : null}
    <Pressable color="black" fontSize="large" onPress={handleSubmit} text="Save" />
  </View>
);

/** The store of the catalogue answers nothing, so each submission is refused at once. */
const AddressForm = () => (
  <Form
    component={AddressFields}
    form="address"
    initialValues={start}
    onSubmit={({reject}) => reject({formError: 'There is no such address.'})}
    validate={validate}
  />
);

/**
 * The button opens the sheet, and the header's cancel and the modal itself share one way to close
 * it. Nothing closes it on submission, so a refused form stays open with its error.
 */
function AddressSheet() {
  const {hideModal, showModal, visible} = useModal();
  return (
    <>
      <Pressable color="black" onPress={showModal} text="Edit address" />
      <Modal closeModal={hideModal} modalName="address" visible={visible}>
        <ModalSheet>
          <DeprecatedModalHeader cancelAction={hideModal} title="Edit address" />
          <AddressForm />
        </ModalSheet>
      </Modal>
    </>
  );
}

const stories: StoryGroup[] = [
  {
    title: 'Atoms/Form',
    decorators: [withWrapper({width: 390}), withModals],
    stories: {
      'on a page': () => <AddressForm />,
      'in a sheet': () => <AddressSheet />,
    },
  },
];

export default stories;
