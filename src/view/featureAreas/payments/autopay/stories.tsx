import type {ReactNode} from 'react';
import type {AutopayFormValues} from '#/actions/sheets';
import {action} from '#/catalogue/actions';
import {withMockStore, withWrapper} from '#/catalogue/decorators';
import {type StoryGroup, storiesOf} from '#/catalogue/stories';
import {setPaymentUtcDateFromSelectedDay} from '#/constants/autopayDay';
import {FormName} from '#/constants/formNames';
import {AmountType} from '#/constants/payments';
import {Form} from '#/view/components/fields/Form';
import {AutopayIntro} from './AutopayIntro';
import {ConfirmPayAtLeastMinimum} from './amountType/ConfirmPayAtLeastMinimum';
import {CustomAmountContainer} from './amountType/CustomAmountContainer';
import {EditAutoPayAmountType} from './amountType/EditAutoPayAmountType';
import {DisableAutopay} from './DisableAutopay';
import {EditAutopayPaymentDate} from './EditAutopayPaymentDate';
import {EditAutopayPaymentSource} from './EditAutopayPaymentSource';
import {getValidationSchema} from './formRules';
import {EditAutoPaySummary} from './summary/EditAutoPaySummary';

const {CURRENT_BALANCE, CUSTOM_AMOUNT_WITH_PAY_AT_LEAST_MINIMUM, MINIMUM_PAYMENT, OTHER, STATEMENT_BALANCE} =
  AmountType;

const noValues: AutopayFormValues = {
  amountType: null,
  customAmount: null,
  paymentDate: null,
  paymentSourceId: null,
};
const tracking = {entryPoint: 'test', location: 'test'};
const step = {
  fieldValid: false,
  formValid: false,
  onCancel: action('onCancel'),
  onSubmit: action('onSubmit'),
  tracking,
};

/** The form around a step, with what the member has chosen so far. */
const WithValues = ({children, ...values}: Partial<AutopayFormValues> & {children: ReactNode}) => (
  <Form
    form={FormName.editAutopayWithCustomAmount}
    initialValues={{...noValues, ...values}}
    onSubmit={action('submit')}
    validate={getValidationSchema(200)}
  >
    {() => children}
  </Form>
);

const amountTypes = {
  'Default, None Selected': null,
  'Current Balance Checked': CURRENT_BALANCE,
  'Statement Balance Checked': STATEMENT_BALANCE,
  'Minimum Payment Checked': MINIMUM_PAYMENT,
};

const [first, second] = ['Goblin Bank', 'Bank of Gold'].map((label, index) => ({
  id: String(index + 1),
  label,
  value: index + 1,
}));

const inFrame = [withMockStore(), withWrapper({width: 370})];

const stories: StoryGroup[] = [
  {
    title: 'Modals/Autopay/Forms/AutopayIntro',
    decorators: inFrame,
    stories: {default: () => <AutopayIntro cancelAction={() => {}} />},
  },
  ...[true, false].map(formValid => ({
    title: 'Modals/Autopay/Forms/EditAutoPayAmountType',
    decorators: inFrame,
    stories: storiesOf(
      Object.fromEntries(
        Object.entries(amountTypes).map(([name, type]) => [`${name}, formValid: ${formValid}`, type]),
      ),
      amountType => (
        <WithValues amountType={amountType}>
          <EditAutoPayAmountType {...step} fieldValid={amountType !== null} formValid={formValid} />
        </WithValues>
      ),
    ),
  })),
  {
    title: 'Modals/Autopay/Forms/Edit/CustomAmountInput',
    decorators: [withMockStore(), withWrapper({width: 400})],
    stories: storiesOf<string, Partial<AutopayFormValues>>(
      {
        default: {amountType: CUSTOM_AMOUNT_WITH_PAY_AT_LEAST_MINIMUM},
        'hides if forms amount type is not custom amount': {amountType: CURRENT_BALANCE},
        'increases input width relative to digits typed': {
          amountType: CUSTOM_AMOUNT_WITH_PAY_AT_LEAST_MINIMUM,
          customAmount: 123456789,
        },
      },
      values => (
        <WithValues {...values}>
          <CustomAmountContainer askToPayLess={action('askToPayLess')} tracking={tracking} />
        </WithValues>
      ),
    ),
  },
  {
    title: 'Modals/Autopay/Forms/Edit/CustomAmountInputView/ConfirmPayAtLeastMinimum',
    decorators: [withWrapper({width: 325})],
    stories: {
      default: () => <ConfirmPayAtLeastMinimum turnOff={action('turnOff')} turnOn={action('turnOn')} />,
    },
  },
  {
    title: 'Modals/Autopay/Forms/EditAutopayPaymentSource',
    decorators: inFrame,
    stories: storiesOf(
      {
        'No accounts': {options: [], paymentSourceId: null},
        'One Account, Not Selected': {options: [first!], paymentSourceId: null},
        'One Account, Selected': {options: [first!], paymentSourceId: 1},
        'Two Accounts, None Selected': {options: [first!, second!], paymentSourceId: null},
        'Two Accounts, 1st Selected': {options: [first!, second!], paymentSourceId: 1},
        'Two Accounts, 2nd Selected': {options: [first!, second!], paymentSourceId: 2},
      },
      ({options, paymentSourceId}) => (
        <WithValues paymentSourceId={paymentSourceId}>
          <EditAutopayPaymentSource
            {...step}
            fieldValid={paymentSourceId !== null}
            onAddNewAccount={action('onPress')}
            paymentSourceOptions={options}
          />
        </WithValues>
      ),
    ),
  },
  {
    title: 'Modals/Autopay/Forms/EditAutopayPaymentDate',
    decorators: inFrame,
    stories: storiesOf(
      {default: null, 'Due Date is selected': 26, 'Other Date is selected': 18},
      dayOfMonth => (
        <WithValues>
          <EditAutopayPaymentDate
            {...step}
            fieldValid={dayOfMonth !== null}
            paymentDate={dayOfMonth === null ? null : setPaymentUtcDateFromSelectedDay(dayOfMonth)}
          />
        </WithValues>
      ),
    ),
  },
  {
    title: 'Modals/Autopay/Forms/EditAutoPaySummary',
    decorators: inFrame,
    stories: storiesOf<string, Pick<AutopayFormValues, 'amountType' | 'customAmount'>>(
      {
        'valid custom amount with pay at least minimum': {
          amountType: CUSTOM_AMOUNT_WITH_PAY_AT_LEAST_MINIMUM,
          customAmount: 32,
        },
        'invalid custom amount with pay at least minimum': {
          amountType: CUSTOM_AMOUNT_WITH_PAY_AT_LEAST_MINIMUM,
          customAmount: null,
        },
        'valid custom amount without pay at least minimum': {amountType: OTHER, customAmount: 32},
        'invalid custom amount with any other amount type': {
          amountType: STATEMENT_BALANCE,
          customAmount: null,
        },
        'valid custom amount with any other amount type': {amountType: CURRENT_BALANCE, customAmount: 32},
      },
      amount => (
        <WithValues {...amount}>
          <EditAutoPaySummary
            {...amount}
            onCancel={action('onCancel')}
            onDisable={action('onDisable')}
            onSubmit={action('onSubmit')}
            paymentDate={setPaymentUtcDateFromSelectedDay(18)}
            paymentSourceLabel={first!.label}
            routeToFormStep={action('routeToFormStep')}
            submitting={false}
            tracking={tracking}
          />
        </WithValues>
      ),
    ),
  },
  {
    title: 'Modals/Autopay/Forms/DisableAutopay',
    decorators: inFrame,
    stories: {
      default: () => (
        <WithValues>
          <DisableAutopay
            onCancel={action('onCancel')}
            onSubmit={action('onSubmit')}
            tracking={{location: 'test'}}
          />
        </WithValues>
      ),
    },
  },
];

export default stories;
