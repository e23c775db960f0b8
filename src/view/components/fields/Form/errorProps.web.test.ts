/*
 * Submits a small address form with the Enter key and reads from the drawn page what a wrong
 * control tells a screen reader. The store's reducer refuses each submission that reaches it, so
 * both kinds of reason come up in one run: first the error of a field, then that of the whole
 * form.
 */
import {act, fireEvent, render, screen} from '@testing-library/react';
import {createElement} from 'react';
import {Provider} from 'react-redux';
import {createStore} from 'redux';
import type {AppAction} from '#/actions/types';
import {initialState} from '#/reducers/root';
import type {RootState} from '#/reducers/root/types';
import {Select} from '../Select/Select';
import {Field} from './Field';
import {FieldError} from './FieldError';
import {Form} from './Form';
import {FormOrFirstFieldError} from './FormOrFirstFieldError';
import {TextInput} from './TextInput';
import type {FormContentProps} from './types';

interface Address {
  city: string;
  state: string;
}

/**
 * `hasError` is undefined, not false, while there is no form error: `TextInput` falls back on the
 * field's own error only when `hasError` is missing, so false would leave an empty city unmarked.
 */
const Content = ({formError}: FormContentProps<Address>) => [
  createElement(Field, {
    accessibilityLabel: 'City',
    component: TextInput,
    hasError: formError ? true : undefined,
    key: 1,
    name: 'city',
  } as never),
  createElement(FieldError, {key: 2, name: 'city'}),
  createElement(Field, {accessibilityLabel: 'State', component: Select, key: 3, name: 'state'} as never),
  createElement(FieldError, {key: 4, name: 'state'}),
  formError ? createElement(FormOrFirstFieldError, {key: 5}) : null,
];

/**
 * Only the city is looked at: without it both fields fail, and with it the form passes although
 * the state is still empty.
 */
const validate = ({city}: Address) => (city ? {} : {city: 'Required', state: 'Choose a state'});
const refuse = (_: unknown, action: AppAction): RootState => {
  if (action.type === 'FORM_SUBMITTED') action.payload.reject({formError: 'Not found'});
  return initialState;
};

test('a wrong field says so, and why', async () => {
  const form = createElement(Form<Address>, {
    component: Content as never,
    form: 'address',
    initialValues: {city: '', state: ''},
    validate,
  });
  render(createElement(Provider, {store: createStore(refuse)} as never, form));
  const city = screen.getByRole('textbox', {name: 'City'});
  const submit = () => act(async () => void fireEvent.keyDown(city, {key: 'Enter'}));
  expect(city.getAttribute('aria-invalid')).toBeNull();

  await submit();
  expect(city.getAttribute('aria-invalid')).toBe('true');
  expect(screen.getByRole('textbox', {description: 'Required'})).toBe(city);
  expect(screen.getByRole('button', {description: 'Choose a state'})).toBeTruthy();

  // A change validates at once, so the mark goes before the next submission.
  await act(async () => void fireEvent.change(city, {target: {value: 'Nome'}}));
  expect(city.getAttribute('aria-invalid')).toBeNull();
  // Validation passes now and the reducer refuses. The city has no error of its own any more, so
  // its description is the form's error.
  await submit();
  expect(screen.getByRole('textbox', {description: 'Not found'})).toBe(city);
});
