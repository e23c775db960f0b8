/*
 * Draws a view with the Enter key properties around two text inputs and a button, then presses
 * Enter on them to see whether the press submits or is left to the control.
 */
import {fireEvent, render, screen} from '@testing-library/react';
import {createElement} from 'react';
import {View} from 'react-native';
import {Pressable} from '#/view/components/buttons/Pressable';
import {BareTextInput} from '../BareTextInput';
import {enterKeyProps} from './enterKey';

const submit = jest.fn();

beforeEach(() => {
  render(
    createElement(
      View,
      enterKeyProps(submit),
      createElement(BareTextInput, {placeholder: 'Name'}),
      createElement(BareTextInput, {multiline: true, placeholder: 'Note'}),
      createElement(Pressable, {color: 'white', text: 'Cancel'}),
    ),
  );
});

test.each([
  ['a text field', () => screen.getByPlaceholderText('Name'), {}, 1],
  ['a longer text', () => screen.getByPlaceholderText('Note'), {}, 1],
  ['a longer text, with Shift', () => screen.getByPlaceholderText('Note'), {shiftKey: true}, 0],
  ['a word being put together', () => screen.getByPlaceholderText('Name'), {isComposing: true}, 0],
  ['a button', () => screen.getByRole('button'), {}, 0],
])('Enter in %s', (_, getTarget, init, submissions) => {
  // `fireEvent` returns false once a handler has called `preventDefault`, so a press that submits
  // must also lose its own effect, such as the line break in the longer text.
  const hasOwnEffect = fireEvent.keyDown(getTarget(), {key: 'Enter', ...init});
  expect(submit).toHaveBeenCalledTimes(submissions);
  expect(hasOwnEffect).toBe(submissions === 0);
});
