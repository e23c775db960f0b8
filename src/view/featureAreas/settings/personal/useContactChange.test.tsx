/*
 * Checks the steps that lead to a change of contact details, using a real redux store whose state
 * never changes. A small screen draws the hook and hands out its latest result; the tests call its
 * steps and compare what the store was asked for. Timers are faked, so the pause between sheets
 * passes only when a test lets it.
 */
import {Provider} from 'react-redux';
import {type Action, legacy_createStore} from 'redux';
import {unsignedToken} from '#/mocks/fixtures/tokens';
import {act, render} from '#/testing';
import {stateAfter} from '#/testing/stateAfter';
import {type ContactChange, useContactChange} from './useContactChange';

const PHONE = {vph: ['6195550123']};

function Screen({onDraw}: {onDraw: (change: ContactChange) => void}) {
  onDraw(useContactChange());
  return null;
}

/** Sets a member on the way to a change. Tells what the store was asked for. */
async function follow(claims: object, user: object = {canChangeAddress: true}) {
  // The claims decide whether a code is needed; the user decides which way a postal address change
  // takes.
  const state = stateAfter({
    GET_USER_PROFILE_SUCCEEDED: user,
    LOGIN_SUCCEEDED: {authToken: unsignedToken(claims)},
  });
  const asked: unknown[] = [];
  const store = legacy_createStore(
    (_: unknown, {type, payload}: Action & {payload?: {modalName?: string}}) => {
      // A modal is noted by its name and any other action by its type, so one list shows both in
      // their order.
      asked.push(payload?.modalName ?? type);
      return state;
    },
  );
  // Redux sends an action of its own when a store is created; without this line it would stand
  // first in every list.
  asked.length = 0;
  let change!: ContactChange;
  const {unmount} = await render(
    <Provider store={store}>
      <Screen
        onDraw={current => {
          change = current;
        }}
      />
    </Provider>,
  );
  // Takes the change from the latest draw, since the functions of an earlier draw still hold the
  // old field.
  const go = (step: (current: ContactChange) => void) => act(async () => step(change));
  return {asked, go, leave: unmount, step: () => change.step};
}

beforeEach(() => jest.useFakeTimers());
/**
 * As long as the hook's pause between two sheets, 100 ms; a shorter one would leave its timer
 * waiting.
 */
const pause = () => act(async () => jest.advanceTimersByTime(100));

test.each([
  ['only the phone number is proved', PHONE, ['editEmailAddress']],
  ['nothing is proved', {}, []],
  ['the e-mail address is proved too', {...PHONE, vem: ['a@b.c']}, []],
])('when %s, the change opens at once or waits for a code', async (_, claims, opened) => {
  const {asked, go, step} = await follow(claims);
  await go(change => change.start('email'));
  expect(asked).toEqual(opened);
  expect(step()).toBe(opened.length > 0 ? null : 'channel');
});

test.each([
  ['email', true, ['editEmailAddress']],
  ['mailingAddress', true, ['address']],
  ['mailingAddress', false, ['SEND_NEW_USER_ADDRESS_CHANGE_INSTRUCTIONS_REQUESTED', 'checkInbox']],
] as const)('an accepted code leads on to the %s (%#)', async (field, canChangeAddress, opened) => {
  // Without claims a code is needed, so start leads to the channel and opens nothing yet.
  const {asked, go, step} = await follow({}, {canChangeAddress});
  await go(change => change.start(field));
  await go(change => change.askForCode('sms'));
  await go(change => change.accept());
  expect(step()).toBe('accepted');
  expect(asked).toEqual([]);
  await pause();
  expect(asked).toEqual(opened);
});

test('a code that is accepted late leads nobody on who has closed the sheet or left the page', async () => {
  const closed = await follow({});
  await closed.go(change => change.start('email'));
  await closed.go(change => change.askForCode('sms'));
  await closed.go(change => change.cancel());
  // After the cancel the step is null, not 'code', so accept changes nothing and no timer starts.
  await closed.go(change => change.accept());
  await pause();
  expect(closed.asked).toEqual([]);

  const left = await follow({});
  await left.go(change => change.start('email'));
  await left.go(change => change.askForCode('sms'));
  await left.go(change => change.accept());
  // Here the timer is already running; unmounting has to clear it.
  await left.leave();
  await pause();
  expect(left.asked).toEqual([]);
});
