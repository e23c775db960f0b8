import {Provider} from 'react-redux';
import {createStore} from 'redux';
import type {AppAction} from '#/actions/types';
import {CardStatusCode} from '#/constants/card';
import {rootReducer} from '#/reducers/root';
import {act, press, render, screen} from '#/testing';
import {readSheet} from '#/testing/readSheet';
import {stateAfter} from '#/testing/stateAfter';
import {FreezeCardModal} from '.';

const {INACTIVE, LOST_CARD, OPEN} = CardStatusCode;

async function openSheet(status: CardStatusCode, earlier: Parameters<typeof stateAfter>[0] = {}) {
  const store = createStore(rootReducer, stateAfter({GET_CARD_SUCCEEDED: {status}, ...earlier}));
  const dispatch = jest.spyOn(store, 'dispatch');
  const cancelAction = jest.fn();
  await render(
    <Provider store={store}>
      <FreezeCardModal cancelAction={cancelAction} />
    </Provider>,
  );
  return {
    cancelAction,
    learn: (newStatus: CardStatusCode) =>
      act(async () => {
        store.dispatch({type: 'GET_CARD_SUCCEEDED', payload: {status: newStatus}} as AppAction);
      }),
    requested: () => dispatch.mock.calls.map(([action]) => (action as AppAction).payload.values.cardStatus),
  };
}

test.each([
  [OPEN, 'Yes, freeze my card', [LOST_CARD]],
  [LOST_CARD, 'Yes, unfreeze my card', [OPEN]],
  [INACTIVE, 'Yes, freeze my card', []],
])('a card at "%s": "%s" asks once for %j', async (status, label, requested) => {
  const sheet = await openSheet(status);
  await readSheet();
  await act(async () => {
    press(screen.getByText(label));
    press(screen.getByText(label));
  });
  expect(sheet.requested()).toEqual(requested);
});

test('the question never turns into its opposite: once the card has changed, the sheet closes', async () => {
  const {cancelAction, learn} = await openSheet(OPEN);
  await learn(LOST_CARD);
  expect(cancelAction).toHaveBeenCalled();
  expect(screen.getByText('Freeze your card?')).toBeTruthy();
});

test('an earlier failure is not told again before anything was asked for', async () => {
  await openSheet(OPEN, {UPDATE_CARD_STATUS_FAILED: {}});
  expect(screen.queryByText("That didn't work. Please try again.")).toBeNull();
});
