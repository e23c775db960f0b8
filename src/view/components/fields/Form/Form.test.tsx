import {Provider} from 'react-redux';
import {createStore} from 'redux';
import type {AppAction} from '#/actions/types';
import type {FormSubmission} from '#/constants/formNames';
import {initialState, rootReducer} from '#/reducers/root';
import type {RootState} from '#/reducers/root/types';
import {act, press, render, screen, type, waitFor} from '#/testing';
import {Pressable} from '#/view/components/buttons/Pressable';
import {Field} from './Field';
import {FieldError} from './FieldError';
import {Form, type FormProps} from './Form';
import {FormOrFirstFieldError} from './FormOrFirstFieldError';
import {TextInput} from './TextInput';
import type {FormContentProps} from './types';

interface Transfer {
  account: string;
  note: string;
}

const submissions: FormSubmission<Transfer>[] = [];
const store = createStore((state: RootState = initialState, action: AppAction) => {
  if (action.type === 'FORM_SUBMITTED') submissions.push(action.payload);
  return rootReducer(state, action);
});
const submission = () => submissions.at(-1) as FormSubmission<Transfer>;

const Content = ({handleSubmit, isSubmitting}: FormContentProps<Transfer>) => (
  <>
    <Field
      component={TextInput}
      name="account"
      parse={text => String(text).replace(/\D/g, '')}
      placeholder="Account"
    />
    <Field component={TextInput} name="note" placeholder="Note" />
    <FieldError name="account" testID="account-error" />
    <FormOrFirstFieldError testID="summary" />
    <Pressable color="black" onPress={handleSubmit} text={isSubmitting ? 'Saving' : 'Save'} />
  </>
);

const validate = ({account}: Transfer) => (account ? {} : {account: 'Required'});

async function show(props: Partial<FormProps<Transfer>> = {}) {
  submissions.length = 0;
  await render(
    <Provider store={store}>
      <Form
        component={Content}
        form="manuallyAddAccount"
        initialValues={{account: '12', note: ''}}
        validate={validate}
        {...props}
      />
    </Provider>,
  );
}
const save = async () => {
  await act(async () => press(screen.getByText('Save')));
};

test('hands the values to the store and waits for the first answer', async () => {
  const onSubmitSuccess = jest.fn();
  const onSubmitFail = jest.fn();
  await show({extraSubmissionData: {isNew: true}, onSubmitFail, onSubmitSuccess});
  await act(async () => type(screen.getByPlaceholderText('Account'), '4-5'));
  await save();
  expect(submission()).toMatchObject({
    data: {isNew: true},
    form: 'manuallyAddAccount',
    values: {account: '45', note: ''},
  });
  expect(screen.queryByText('Saving')).toBeTruthy();

  await act(async () => {
    submission().resolve('payment 7');
    submission().resolve();
    submission().reject({formError: 'Too late'});
  });
  expect(onSubmitSuccess.mock.calls).toEqual([['payment 7']]);
  expect(onSubmitFail).not.toHaveBeenCalled();
  expect(screen.queryByText('Too late')).toBeNull();
  expect(screen.queryByText('Save')).toBeTruthy();
});

test('takes one submission at a time', async () => {
  await show();
  await act(async () => {
    press(screen.getByText('Save'));
    press(screen.getByText('Save'));
  });
  await act(async () => press(screen.getByText('Saving')));
  expect(submissions).toHaveLength(1);

  await act(async () => submission().reject({}));
  await save();
  expect(submissions).toHaveLength(2);
});

test('shows what a refused submission says, until the member goes on', async () => {
  const onSubmitFail = jest.fn();
  await show({onSubmitFail});
  await save();
  const rejection = {data: 1, fieldErrors: {account: 'Unknown account'}, formError: 'Not saved'};
  await act(async () => submission().reject(rejection));
  expect(onSubmitFail).toHaveBeenCalledWith(rejection);
  expect(screen.getAllByText('Not saved')).toHaveLength(1);
  expect(screen.getAllByText('Unknown account')).toHaveLength(1);

  await act(async () => type(screen.getByPlaceholderText('Account'), '9'));
  await waitFor(() => expect(screen.queryByText('Unknown account')).toBeNull());
  expect(screen.queryByText('Not saved')).toBeTruthy();
  await save();
  expect(screen.queryByText('Not saved')).toBeNull();

  await act(async () => submission().reject({formError: 'Not saved'}));
  await act(async () => type(screen.getByPlaceholderText('Account'), ''));
  await save();
  expect(screen.queryByText('Not saved')).toBeNull();
  expect(screen.getAllByText('Required')).toHaveLength(2);
});

test('an invalid form stays out of the store and says why', async () => {
  await show({initialValues: {account: '', note: ''}});
  expect(screen.queryByText('Required')).toBeNull();
  await save();
  expect(submissions).toHaveLength(0);
  expect(screen.getAllByText('Required')).toHaveLength(2);
});

test('a handler that throws is no success', async () => {
  const fault = new Error('no such page');
  const onSubmitFail = jest.fn();
  await show({
    onSubmit: () => {
      throw fault;
    },
    onSubmitFail,
  });
  await save();
  expect(submissions).toHaveLength(0);
  expect(onSubmitFail).toHaveBeenCalledWith(fault);
  expect(screen.queryByText('Save')).toBeTruthy();
});
