import {Provider} from 'react-redux';
import {legacy_createStore} from 'redux';
import {logout} from '#/actions/creators';
import {initialState} from '#/reducers/root';
import type {RootState} from '#/reducers/root/types';
import {press, render, screen} from '#/testing';
import {NavMenu} from './NavMenu';

test('"Log out" ends the session and leaves the route to what follows', async () => {
  const actions: unknown[] = [];
  const store = legacy_createStore((state: RootState = initialState, action) => {
    actions.push(action);
    return state;
  });
  actions.length = 0;
  await render(
    <Provider store={store}>
      <NavMenu />
    </Provider>,
  );
  press(screen.getByText('Log out'));
  expect(actions).toEqual([logout({isFromIdle: false})]);
});
