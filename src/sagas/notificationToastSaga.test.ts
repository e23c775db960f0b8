import type {AppAction} from '#/actions/types';
import {createStoreFn} from '#/reducers/store';

beforeEach(() => jest.useFakeTimers());

const toastAfter = (...actions: AppAction[]) => {
  const store = createStoreFn();
  for (const action of actions) store.dispatch(action);
  return store.getState().meta.notifications.data;
};

const cardStatus = (status: string): AppAction => ({
  type: 'UPDATE_CARD_STATUS_SUCCEEDED',
  payload: {cardStatus: status},
});
const onboarded: AppAction = {type: 'GET_USER_PROFILE_SUCCEEDED', payload: {isOnboarded: true}};
const autopaySaved: AppAction = {
  type: 'SAVE_AUTOPAY_SETTINGS_SUCCEEDED',
  payload: {},
  requestValues: {enabled: true},
};

test.each<[string | undefined, AppAction[]]>([
  ['Your card is frozen', [cardStatus('C')]],
  ['Your card is now ready to use!', [cardStatus('B')]],
  [undefined, [cardStatus('F')]],
  [undefined, [autopaySaved]],
  ['Your AutoPay settings have been saved!', [onboarded, autopaySaved]],
  [undefined, [{type: 'UPDATE_USER_SUCCEEDED', payload: {}, requestValues: {values: {email: 'a@b.c'}}}]],
])('members read %j', (text, actions) => {
  expect(toastAfter(...actions)?.text).toBe(text);
});

test('a newer toast replaces the older one and stays its full time', async () => {
  const store = createStoreFn();
  const shown = () => store.getState().meta.notifications.data?.text;
  store.dispatch({type: 'CANCEL_PAYMENT_SUCCEEDED', requestValues: {id: 1}});
  await jest.advanceTimersByTimeAsync(1000);
  store.dispatch({type: 'AGGREGATOR_LOAD_TIMEOUT'});
  expect(shown()).toBe("Sorry, that didn't work. Please try again.");
  await jest.advanceTimersByTimeAsync(2499);
  expect(shown()).toBeDefined();
  await jest.advanceTimersByTimeAsync(1);
  expect(shown()).toBeUndefined();
});
