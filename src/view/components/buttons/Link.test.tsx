import {Linking, Platform} from 'react-native';
import {Provider} from 'react-redux';
import {createStore} from 'redux';
import {openBrowserTab, setRoute} from '#/actions/creators';
import {press, render, screen} from '#/testing';
import {Link, type LinkProps} from './Link';

const page = 'https://tovra.example/fees';
const calls: unknown[] = [];
const onPress = () => calls.push('onPress');

async function follow(props: LinkProps) {
  calls.length = 0;
  jest.spyOn(Linking, 'openURL').mockImplementation(async address => calls.push(address));
  const store = createStore((_state = null, action) => {
    if (!action.type.startsWith('@@')) calls.push(action);
    return null;
  });
  await render(
    <Provider store={store}>
      <Link {...props} />
    </Provider>,
  );
  press(screen.getByTestId('wrapper'));
}

test.each<[string, LinkProps, unknown[]]>([
  ['a path', {to: '/app/payments'}, [setRoute('/app/payments')]],
  ['a path with a press handler', {onPress, to: '/app/payments'}, ['onPress']],
  ['a page for the system', {isExternal: true, openInExternalApp: true, to: page}, [page]],
  [
    'the same with a press handler',
    {isExternal: true, onPress, openInExternalApp: true, to: page},
    ['onPress', page],
  ],
  ['a page in running text', {isExternal: true, isText: true, openInExternalApp: true, to: page}, [page]],
  ['a page', {isExternal: true, to: page}, [Platform.OS === 'ios' ? page : openBrowserTab(page)]],
  ['a script', {isExternal: true, openInExternalApp: true, to: 'javascript:alert(1)'}, []],
])('%s leads where it should', async (_, props, expected) => {
  await follow(props);
  expect(calls).toEqual(expected);
});
