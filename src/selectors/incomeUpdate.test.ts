import {CardStatusCode} from '#/constants/card';
import {renewToday} from '#/constants/dates';
import {productInteractionNames, productInteractionTypes} from '#/constants/productInteractions';
import {stateAfter} from '#/testing/stateAfter';
import {shouldRenderUpdateCardSelector, shouldRenderUpdateModalSelector} from './incomeUpdate';

const {COMPLETED} = productInteractionTypes;
const {INCOME_UPDATE_MODAL_DISMISSED} = productInteractionNames;

afterEach(() => jest.useRealTimers());

function ways(today: string, lastPrompt?: string, answers = {}) {
  jest.useFakeTimers({now: new Date(`${today}T09:00`)});
  renewToday();
  const prompt = {
    lastInteractionDate: lastPrompt && new Date(`${lastPrompt}T15:00`).toISOString(),
    lastInteractionType: COMPLETED,
    name: INCOME_UPDATE_MODAL_DISMISSED,
    uuid: '1',
  };
  const state = stateAfter({
    GET_CARD_SUCCEEDED: {status: CardStatusCode.OPEN},
    GET_INCOME_SUCCEEDED: {shouldUpdate: true},
    GET_PRODUCT_INTERACTIONS_SUCCEEDED: {productInteractions: lastPrompt ? [prompt] : []},
    ...answers,
  });
  return {card: shouldRenderUpdateCardSelector(state), form: shouldRenderUpdateModalSelector(state)};
}

const nothing = {card: false, form: false};

test.each([
  ['2024-01-10', undefined, {card: false, form: true}],
  ['2024-01-10', '2024-01-10', {card: true, form: false}],
  ['2024-01-31', '2024-01-01', {card: true, form: false}],
  ['2024-02-01', '2024-01-01', nothing],
  ['2024-01-30', '2023-08-31', nothing],
  ['2024-01-31', '2023-08-31', {card: false, form: true}],
  ['2023-02-28', '2022-09-30', {card: false, form: true}],
])('on %s, last shown on %s: %j', (today, lastPrompt, expected) => {
  expect(ways(today, lastPrompt)).toEqual(expected);
});

test.each([
  {GET_CARD_SUCCEEDED: {status: CardStatusCode.INACTIVE}},
  {GET_INCOME_SUCCEEDED: {shouldUpdate: false}},
  {GET_MEMBER_REPRICING_DECISION_SUCCEEDED: {testCell: 2}},
])('neither with %j', answers => {
  expect(ways('2024-01-10', undefined, answers)).toEqual(nothing);
  expect(ways('2024-01-10', '2024-01-05', answers)).toEqual(nothing);
});
