import {declinedLineIncreaseOffer} from '#/mocks/fixtures/zent';
import {stateAfter} from '#/testing/stateAfter';
import {dueCongratulationsSelector, zentChallengesSelector} from './zentChallenges';

type Answers = Parameters<typeof stateAfter>[0];

const interactions = (...records: [name: string, lastInteractionType: string][]): Answers => ({
  GET_PRODUCT_INTERACTIONS_SUCCEEDED: {
    productInteractions: records.map(([name, lastInteractionType]) => ({
      name,
      lastInteractionType,
      uuid: name,
    })),
  },
});
const version = (zentV2: string): Answers => ({GET_FEATURE_FLAGS_SUCCEEDED: {featureFlags: {zentV2}}});
const all = version('zentV2Challenges');

test.each<[string, Answers, unknown]>([
  ['the shorter version has one', version('zentV2'), ['earn-a-cli 0']],
  ['the longer has three', all, ['earn-a-cli 0', 'autopay 0', 'bank-linking 0']],
  [
    'four months of six are two thirds',
    {...version('zentV2'), GET_ZENT_PAYMENT_STREAK_SUCCEEDED: {streak: 4}},
    ['earn-a-cli 67'],
  ],
  [
    'a declined offer counts, and what was turned off again',
    {
      ...all,
      GET_ZENT_LINE_INCREASE_OFFER_SUCCEEDED: declinedLineIncreaseOffer,
      GET_AUTOPAY_SETTINGS_SUCCEEDED: {enabled: false},
      ...interactions(['zent_autopay_enabled', 'completed'], ['zent_bank_linking_enabled', 'completed']),
    },
    ['earn-a-cli done', 'autopay done', 'bank-linking done'],
  ],
])('challenges: %s', (_, answers, expected) => {
  const challenges = zentChallengesSelector(stateAfter(answers));
  expect(
    challenges.map(({isCompleted, key, progress}) => `${key} ${isCompleted ? 'done' : progress}`),
  ).toEqual(expected);
});

test('congratulations are due once it is known that the member has not had them', () => {
  const done = {...all, GET_AUTOPAY_SETTINGS_SUCCEEDED: {enabled: true}};
  const due = (answers: Answers) => dueCongratulationsSelector(stateAfter({...done, ...answers}));
  expect(due({})).toEqual([]);
  expect(due({GET_PRODUCT_INTERACTIONS_FAILED: {}})).toEqual([]);
  expect(due(interactions())).toEqual(['zent_autopay_challenge_modal_dismissed']);
  expect(due(interactions(['zent_autopay_challenge_modal_dismissed', 'dismissed']))).toEqual([]);
});
