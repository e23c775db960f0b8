import {Provider} from 'react-redux';
import {createStore} from 'redux';
import type {AppAction} from '#/actions/types';
import {CARD_PROGRAM} from '#/constants/card';
import {copy} from '#/copy/copy';
import {rootReducer} from '#/reducers/root';
import {act, press, render, screen, type} from '#/testing';
import {stateAfter} from '#/testing/stateAfter';
import {ActivateCardModal} from '.';

const texts = copy.onboarding.activateCard;

async function openSheet(showVmqZwotActivation: string) {
  const state = stateAfter({
    GET_CARD_PROGRAM_SUCCEEDED: {cardProgram: CARD_PROGRAM.ZWOT},
    GET_CARD_SUCCEEDED: {transitionFlag: 'Y'},
  });
  const store = createStore(rootReducer, {...state, featureFlags: {showVmqZwotActivation}});
  const dispatch = jest.spyOn(store, 'dispatch');
  await render(
    <Provider store={store}>
      <ActivateCardModal cancelAction={jest.fn()} />
    </Provider>,
  );
  const requested = () =>
    dispatch.mock.calls
      .map(([action]) => action as AppAction)
      .filter(action => action.type === 'ACTIVATE_CARD')
      .map(({payload}) => payload.values.values);
  return {requested, store};
}

async function typeDigits(digits: string) {
  for (const [index, digit] of [...digits].entries()) {
    await act(async () => type(screen.getByTestId(`activation-input-${index + 1}`) as never, digit));
  }
}

test('a card of the new programme is activated with its expiration date, once it has come', async () => {
  const {requested} = await openSheet('newModal');
  expect(screen.queryByTestId('activation-input-1')).toBeNull();
  await act(async () => press(screen.getByText(copy.onboarding.activateVmqCard.receivedCard)));
  await typeDigits('47110928');
  expect(requested()).toEqual([{cardLastFour: '4711', expiryDate: '0928', isReissuedCard: true}]);
});

test('four digits are sent by themselves once, and pasted ones fill all boxes', async () => {
  const {requested} = await openSheet('noModal');
  await typeDigits('471');
  expect(requested()).toEqual([]);
  await act(async () => type(screen.getByTestId('activation-input-1') as never, '4712'));
  expect(requested()).toEqual([{cardLastFour: '4712', isReissuedCard: true}]);
  await act(async () => type(screen.getByTestId('activation-input-4') as never, '23'));
  expect(requested()).toHaveLength(1);
  expect(screen.getByText(copy.loading)).toBeTruthy();
  expect(screen.queryByText(texts.submitCta)).toBeNull();
});

test.each([
  [{body: {error: 'Wrong digits.'}}, texts.errorTextZwot],
  [{body: {error: 'Ordered more than 60 days ago.'}}, texts.sixtyDaysError],
  [{status: 500}, copy.activation.errorMessage],
])('after the failure %j a card of the new programme says "%s"', async (payload, text) => {
  const {store} = await openSheet('newModal');
  await act(async () => press(screen.getByText(copy.onboarding.activateVmqCard.receivedCard)));
  await act(async () => void store.dispatch({type: 'ACTIVATE_CARD_FAILED', payload} as AppAction));
  expect(screen.getByText(text)).toBeTruthy();
});
