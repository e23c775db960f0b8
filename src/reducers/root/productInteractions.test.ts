import {actionTypes} from '#/actions/actionTypes';
import {partially} from '#/testing/partially';
import {productInteractionsReducer} from './productInteractions';

const reduce = partially(productInteractionsReducer);

test('an event shows at once and takes the identifier from the back-end later', () => {
  const values = {name: 'perks_welcome', lastInteractionType: 'completed'};
  const asked = reduce({}, {type: actionTypes.CREATE_PRODUCT_INTERACTION, payload: {values}});
  expect(asked).toEqual({perks_welcome: {...values, lastInteractionDate: expect.any(Date), uuid: ''}});

  const productInteraction = {
    ...values,
    lastInteractionDate: '2021-01-28T10:00:00Z',
    memberUuid: 'm',
    uuid: 'u',
  };
  expect(
    reduce(asked, {
      type: actionTypes.CREATE_PRODUCT_INTERACTION_SUCCEEDED,
      payload: {productInteraction},
    }),
  ).toEqual({perks_welcome: {...values, lastInteractionDate: new Date('2021-01-28T10:00:00Z'), uuid: 'u'}});
});

test('an update of an event that never was changes nothing', () => {
  const state = {};
  const values = {name: 'perks_welcome', lastInteractionType: 'dismissed', uuid: 'u'};
  expect(reduce(state, {type: actionTypes.UPDATE_PRODUCT_INTERACTION, payload: {values}})).toBe(state);
});

test('what the member puts away while the list is on its way stays away', () => {
  const values = {name: 'zent_line_increase_offer_dismissed', lastInteractionType: 'dismissed'};
  const asked = reduce({}, {type: actionTypes.CREATE_PRODUCT_INTERACTION, payload: {values}});
  const payload = {productInteractions: []};
  expect(reduce(asked, {type: actionTypes.GET_PRODUCT_INTERACTIONS_SUCCEEDED, payload})).toEqual(asked);
});
