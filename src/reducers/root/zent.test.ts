/*
 * Checks which answers `zentReducer` lets replace an offer that the member has declined: a pending
 * one with the same id is dropped, a pending one with another id is stored.
 */
import {actionTypes} from '#/actions/actionTypes';
import {declinedLineIncreaseOffer, pendingLineIncreaseOffer} from '#/mocks/fixtures/zent';
import {zentInitialState, zentReducer} from './zent';

/**
 * Sharing this id is what makes the first answer count as late.
 */
const {id} = declinedLineIncreaseOffer;

test.each([
  ['a late answer does not open a declined offer again', {...pendingLineIncreaseOffer, id}, 'DECLINED'],
  ['the next offer takes its place', {...pendingLineIncreaseOffer, id: id + 100}, 'PENDING_MEMBER_ACTION'],
])('%s', (_, payload, status) => {
  const state = {...zentInitialState, lineIncreaseOffer: declinedLineIncreaseOffer};
  const type = actionTypes.GET_ZENT_LINE_INCREASE_OFFER_SUCCEEDED;
  expect(zentReducer(state, {type, payload}).lineIncreaseOffer?.status).toBe(status);
});
