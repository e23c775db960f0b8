/*
 * Collects the back-key handlers of two mounted sheets and calls them directly, to see both what
 * they close and what they answer.
 */
import {act, render} from '@testing-library/react-native';
import {createElement} from 'react';
import {BackHandler} from 'react-native';
import {ModalWrapper} from './ModalWrapper';

test('the back key closes a sheet, and never leaves the page behind one that must stay', async () => {
  const handlers: (() => boolean | null | undefined)[] = [];
  jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_, handler) => {
    handlers.push(handler);
    return {remove: () => {}};
  });
  const closeModal = jest.fn();
  await render(createElement(ModalWrapper, {closeModal}));
  // Without `closeModal` there is nothing to call, yet the handler must return true: that marks
  // the press as handled and keeps the platform from going back.
  await render(createElement(ModalWrapper));
  await act(async () => expect(handlers.map(press => press())).toEqual([true, true]));
  expect(closeModal).toHaveBeenCalledTimes(1);
});
