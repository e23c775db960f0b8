/*
 * Opens the whole page on the real reducer, from states built out of server answers, and checks
 * what members see. A middleware records every action sent. No server answers here, so a request
 * stays open until the test dispatches its result; that lets the tests look at the time in
 * between. Offers, earlier interactions and feature flags together decide what is shown.
 */
import {Provider} from 'react-redux';
import {applyMiddleware, legacy_createStore} from 'redux';
import type {AppAction} from '#/actions/types';
import {copy} from '#/copy/copy';
import * as zent from '#/mocks/fixtures/zent';
import {rootReducer} from '#/reducers/root';
import type {RootState} from '#/reducers/root/types';
import {act, press, render, screen} from '#/testing';
import {readSheet} from '#/testing/readSheet';
import {stateAfter} from '#/testing/stateAfter';
import {PortalProvider} from '#/view/components/sheetParts/Portal';
import {Zent} from './Zent';

// The animations play no part in these tests, so nothing is drawn for them.
jest.mock('#/view/components/pictures/Animation', () => ({Animation: () => null}));

type Answers = Parameters<typeof stateAfter>[0];

const interaction = (name: string, lastInteractionType: string) => ({name, lastInteractionType, uuid: name});
/**
 * With the introduction completed, its overlay doesn't cover the page.
 */
const introduced = {
  productInteractions: [interaction('zent_feature_onboarding_completed', 'completed')],
};
/**
 * Adds to the completed introduction rather than replacing it, so the two stay independent.
 */
const dismissed = {
  productInteractions: [
    ...introduced.productInteractions,
    interaction('zent_line_increase_offer_dismissed', 'dismissed'),
  ],
};
/**
 * An answer given to memberWith replaces the usual one as a whole, so the usual flags are repeated
 * here and a test names only those that differ.
 */
const flags = (featureFlags: object = {}) => ({
  GET_FEATURE_FLAGS_SUCCEEDED: {featureFlags: {zent: true, zentAutoAccept: true, ...featureFlags}},
});

/** A member of the programme; the answers are laid over the usual ones. */
const memberWith = (answers: Answers) =>
  stateAfter({
    ...flags(),
    GET_PRODUCT_INTERACTIONS_SUCCEEDED: introduced,
    GET_ZENT_PAYMENT_STREAK_SUCCEEDED: zent.fullPaymentStreak,
    ...answers,
  });
/**
 * The other answers come after the offer and would replace it if they held one themselves.
 */
const withOffer = (offer: unknown, answers: Answers = {}) =>
  memberWith({GET_ZENT_LINE_INCREASE_OFFER_SUCCEEDED: offer, ...answers});

async function open(state: RootState) {
  const sent: AppAction[] = [];
  // Notes each action and passes it on, so the reducer still works as usual.
  const record = () => (next: (action: unknown) => unknown) => (action: unknown) => {
    sent.push(action as AppAction);
    return next(action);
  };
  const store = legacy_createStore(rootReducer, state, applyMiddleware(record));
  const {unmount} = await render(
    <Provider store={store}>
      <PortalProvider>
        <Zent />
      </PortalProvider>
    </Provider>,
  );
  // Counts from the opening of the page, including what it sends by itself when it is first drawn.
  const count = (type: AppAction['type']) => sent.filter(action => action.type === type).length;
  const dispatch = (action: object) => act(async () => void store.dispatch(action as AppAction));
  return {count, dispatch, store, unmount};
}
const pressOn = (text: string) => act(async () => press(screen.getByText(text)));

const {limitIncrease, paymentStreak, vantageScore} = copy.zent;
const valid = {GET_VANTAGE_SCORE_SUCCEEDED: zent.validVantageScore};

// Each row has the state and one text that must be found exactly once, since getByText also fails
// on two matches.
test.each<[string, RootState, string]>([
  ['the way to an offer', memberWith({}), paymentStreak.header],
  ['why there is no score', memberWith({}), vantageScore.noScore],
  ['the way, while offers are accepted by themselves', memberWith(valid), paymentStreak.header],
  [
    'that the increase is being confirmed',
    memberWith({...valid, ...flags({zentAutoAccept: false})}),
    limitIncrease.success.description,
  ],
  ['an offer', withOffer(zent.pendingLineIncreaseOffer), limitIncrease.offer.acceptText],
  [
    'the next offer, after an earlier one was put away',
    withOffer(zent.pendingLineIncreaseOffer, {GET_PRODUCT_INTERACTIONS_SUCCEEDED: dismissed}),
    limitIncrease.offer.acceptText,
  ],
  [
    'that an offer has lapsed',
    withOffer(zent.expiredLineIncreaseOffer),
    limitIncrease.offerFailed.expiredTitle,
  ],
  [
    'little of an offer that was put away',
    withOffer(zent.expiredLineIncreaseOffer, {GET_PRODUCT_INTERACTIONS_SUCCEEDED: dismissed}),
    limitIncrease.offerDismissed.body_B,
  ],
  ['the challenges', memberWith(flags({zentV2: 'zentV2'})), copy.zentv2.challengesCard.title],
])('the page shows %s', async (_, state, text) => {
  const {unmount} = await open(state);
  expect(screen.getByText(text)).toBeTruthy();
  await unmount();
});

test('a score that could not be read shows an error, but not while it is asked for again', async () => {
  const {dispatch} = await open(memberWith({GET_VANTAGE_SCORE_FAILED: {}}));
  expect(screen.getByText(vantageScore.error)).toBeTruthy();
  // The new request alone has to take the error away; no answer has come yet.
  await dispatch({type: 'GET_VANTAGE_SCORE'});
  expect(screen.queryByText(vantageScore.error)).toBeNull();
  await dispatch({type: 'GET_VANTAGE_SCORE_FAILED', payload: {}});
  expect(screen.getByText(vantageScore.error)).toBeTruthy();
});

test('confetti waits until it is known that the member has not seen it, and plays once', async () => {
  // Leaves the interactions out: the offer is known to be accepted, but not yet whether the member
  // has seen the confetti.
  const {GET_PRODUCT_INTERACTIONS_SUCCEEDED: _, ...answers} = {
    ...flags(),
    GET_PRODUCT_INTERACTIONS_SUCCEEDED: introduced,
    GET_ZENT_LINE_INCREASE_OFFER_SUCCEEDED: zent.acceptedLineIncreaseOffer,
  };
  const {count, dispatch, store, unmount} = await open(stateAfter(answers));
  expect(count('TRIGGER_CONFETTI_ANIMATION')).toBe(0);
  // Only this answer settles the question, and the count goes from 0 to 1.
  await dispatch({type: 'GET_PRODUCT_INTERACTIONS_SUCCEEDED', payload: introduced});
  expect(count('TRIGGER_CONFETTI_ANIMATION')).toBe(1);
  await unmount();
  // Opens the page anew on the state that the first visit left, so what was noted there has to
  // keep the confetti from playing again.
  const again = await open(store.getState());
  expect(again.count('TRIGGER_CONFETTI_ANIMATION')).toBe(0);
});

test.each([
  ['', {}, limitIncrease.offerDismissed.title],
  [', also beside the challenges', {zentV2: 'zentV2'}, copy.zentv2.challengesCard.title],
])('whoever put an earlier offer away still learns how the next one ended%s', async (_, version, rest) => {
  // The earlier dismissal must not hide the result of the pending offer, with or without the
  // challenges.
  const answers = {...flags(version), GET_PRODUCT_INTERACTIONS_SUCCEEDED: dismissed};
  const {count, dispatch, unmount} = await open(withOffer(zent.pendingLineIncreaseOffer, answers));
  await readSheet();
  await pressOn(limitIncrease.offer.acceptText);
  // The button now shows that it is loading; a second press must not send a second request, so the
  // count stays at 1.
  await pressOn(limitIncrease.offer.loading);
  expect(count('UPDATE_ZENT_LINE_INCREASE_OFFER_STATUS')).toBe(1);
  await dispatch({
    type: 'UPDATE_ZENT_LINE_INCREASE_OFFER_STATUS_SUCCEEDED',
    payload: zent.acceptedLineIncreaseOffer,
  });
  // The new limit appears once the answer is in, and goes when the member confirms it; the page
  // below then shows its usual text.
  expect(screen.getByText('$1,300.00')).toBeTruthy();
  await pressOn(limitIncrease.offerRedeemed.buttonText);
  expect(screen.queryByText('$1,300.00')).toBeNull();
  expect(screen.getByText(rest)).toBeTruthy();
  await unmount();
});

// Without the flag the page sends the member on, which can be read from the router's part of the
// store.
test('members who no longer take part find the home page', async () => {
  const {store} = await open(memberWith(flags({zent: false})));
  expect(store.getState().router.location).toBe('/app');
});
