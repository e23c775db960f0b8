/*
 * Checks in the browser what a screen reader calls a link and that the keyboard can open it, both
 * inside running text and on its own.
 */
import {fireEvent, render, screen} from '@testing-library/react';
import {createElement} from 'react';
import {Text} from 'react-native';
import {Provider} from 'react-redux';
import {createStore} from 'redux';
import {Link} from './Link';

test.each([true, false])(
  'a link is called by its words first, and opened by Enter, within text: %s',
  isText => {
    const onPress = jest.fn();
    const link = createElement(
      Link,
      {isText, onPress, to: '/setup'},
      createElement(Text, null, 'Create a password'),
    );
    render(createElement(Provider, {store: createStore(() => null)} as never, link));
    const shown = screen.getByRole('link', {name: 'Create a password Goes to /setup'});
    fireEvent.keyDown(shown, {key: 'Enter'});
    // Both halves of the key press are sent, so a link that answered to each would be counted
    // twice.
    fireEvent.keyUp(shown, {key: 'Enter'});
    expect(onPress).toHaveBeenCalledTimes(1);
  },
);
