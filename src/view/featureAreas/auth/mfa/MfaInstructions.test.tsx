import {Provider} from 'react-redux';
import {legacy_createStore} from 'redux';
import {actionTypes} from '#/actions/actionTypes';
import {initialState, rootReducer} from '#/reducers/root';
import {act, press, render, screen} from '#/testing';
import {MfaInstructions} from './MfaInstructions';

test('while one code is on its way, no other is asked for', async () => {
  const store = legacy_createStore(rootReducer, initialState);
  const dispatch = jest.spyOn(store, 'dispatch');
  const onSubmit = jest.fn();
  await render(
    <Provider store={store}>
      <MfaInstructions onSubmit={onSubmit} />
    </Provider>,
  );
  const choose = (text: string) => act(async () => press(screen.getByText(text)));
  await act(async () => {
    press(screen.getByText('Verify via text message'));
    press(screen.getByText('Verify via text message'));
  });
  await choose('Verify via email');
  expect(dispatch).toHaveBeenCalledTimes(1);
  expect(onSubmit.mock.calls).toEqual([['sms']]);

  await act(async () => store.dispatch({type: actionTypes.SEND_MFA_CODE_FAILED} as never));
  await choose('Verify via email');
  expect(onSubmit).toHaveBeenLastCalledWith('email');
});
