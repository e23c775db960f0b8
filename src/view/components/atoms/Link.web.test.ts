import {render, screen} from '@testing-library/react';
import {createElement} from 'react';
import {Text} from 'react-native';
import {Provider} from 'react-redux';
import {createStore} from 'redux';
import {Link} from './Link';

test.each([true, false])('a link is called by its words first, within text: %s', isText => {
  const link = createElement(Link, {isText, to: '/setup'}, createElement(Text, null, 'Create a password'));
  render(createElement(Provider, {store: createStore(() => null)} as never, link));
  expect(screen.getByRole('link', {name: 'Create a password Goes to /setup'})).toBeTruthy();
});
