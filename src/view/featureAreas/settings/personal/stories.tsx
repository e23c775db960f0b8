import {View} from 'react-native';
import {action} from '#/catalogue/actions';
import {withMockStore, withModals, withWrapper} from '#/catalogue/decorators';
import type {StoryGroup} from '#/catalogue/stories';
import {FormName} from '#/constants/formNames';
import {ModalName} from '#/constants/modalNames';
import {userStateFactory} from '#/mocks/factories/user';
import {Field} from '#/view/components/fields/Form/Field';
import {Form} from '#/view/components/fields/Form/Form';
import {FramedInput} from '#/view/components/fields/Form/FramedInput';
import {PIIWrapper} from '#/view/components/layout/PIIWrapper';
import {Card} from '#/view/components/rows/Card';
import {CardRow} from '#/view/components/rows/CardRow';
import {Modal} from '#/view/components/sheetParts/Modal';
import theme from '#/view/styles/theme';
import {ChangeEmailAddressModal} from './ChangeEmailAddressModal';
import {CheckInbox} from './CheckInbox';
import {EditAddress} from './EditAddress';
import {VerifyContactInfo} from './VerifyContactInfo';
import {validateAddress} from './validateAddress';

const restOfAddress = {address2: '', city: 'Dayton', stateCode: 'OH', zipCode: '45402'};

const AddressForm = ({isExcluded}: {isExcluded: boolean}) => (
  <Form
    form={FormName.address}
    initialValues={{address1: ''}}
    onSubmitSuccess={action('success')}
    validate={({address1}) => validateAddress({...restOfAddress, address1})}
  >
    {() => (
      <Card>
        <CardRow
          label={
            <PIIWrapper exclude={isExcluded}>
              <View style={{backgroundColor: theme.colors.lightBlue}}>
                <Field component={FramedInput} name="address1" placeholder="Address" />
              </View>
            </PIIWrapper>
          }
        />
      </Card>
    )}
  </Form>
);

const stories: StoryGroup[] = [
  {
    title: 'Atoms/PIIWrapper/Address Form',
    decorators: [withMockStore(), withWrapper({width: 700})],
    stories: {
      mask: () => <AddressForm isExcluded={false} />,
      exclude: () => <AddressForm isExcluded />,
    },
  },
  {
    title: 'Settings/Contact data',
    decorators: [
      withWrapper({alignSelf: 'center', maxWidth: '100%', width: 390}),
      withMockStore({user: userStateFactory.build()}),
    ],
    stories: {
      'Address to edit': () => <EditAddress cancelAction={action('Closed')} />,
      'Address by e-mail': () => <CheckInbox cancelAction={action('Closed')} />,
      'E-mail address': () => <ChangeEmailAddressModal cancelAction={action('Closed')} />,
    },
  },
  {
    title: 'Modals/Verify Contact Info',
    decorators: [withWrapper(), withModals, withMockStore({user: userStateFactory.build()})],
    stories: {
      'only phone': () => (
        <Modal closeModal={action('close requested')} modalName={ModalName.verifyContactInfo} visible>
          <VerifyContactInfo
            cancelAction={action('close requested inside modal')}
            fieldName="mailing address"
            onSubmit={() => {}}
          />
        </Modal>
      ),
    },
  },
];

export default stories;
