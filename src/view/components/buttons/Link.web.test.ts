import {fireEvent, render, screen} from '@testing-library/react';
import {createElement} from 'react';
import {Text} from 'react-native';
import {Provider} from 'react-redux';
import {createStore} from 'redux';
import {setRoute} from '#/actions/creators';
import {Link, type LinkProps} from './Link';

const dispatched: unknown[] = [];

function renderLink(props: LinkProps) {
  dispatched.length = 0;
  const store = createStore((_: unknown, action) => {
    if (!action.type.startsWith('@@')) dispatched.push(action);
    return null;
  });
  const link = createElement(Link, props, createElement(Text, null, 'Create a password'));
  render(createElement(Provider, {store} as never, link));
}

describe.each([true, false])('within text: %s', isText => {
  test('a link has its address, and a plain press stays within the application', () => {
    renderLink({isText, to: '/setup'});
    const link = screen.getByRole('link', {name: 'Create a password Goes to /setup'});
    expect(link.getAttribute('href')).toBe('/setup');
    // The answer tells whether the browser goes on to do what it does with links.
    for (const key of ['ctrlKey', 'metaKey', 'shiftKey'])
      expect(fireEvent.click(link, {[key]: true})).toBe(true);
    expect(dispatched).toEqual([]);
    expect(fireEvent.click(link)).toBe(false);
    expect(dispatched).toEqual([setRoute('/setup')]);
  });

  test('an address that runs a script is none', () => {
    renderLink({isExternal: true, isText, openInExternalApp: true, to: 'javascript:alert(1)'});
    expect(screen.getByRole('link').hasAttribute('href')).toBe(false);
  });
});

test('a link without an address opens by the Enter key', () => {
  const onPress = jest.fn();
  renderLink({isText: true, onPress});
  fireEvent.keyDown(screen.getByRole('link', {name: 'Create a password'}), {key: 'Enter'});
  expect(onPress).toHaveBeenCalledTimes(1);
});
