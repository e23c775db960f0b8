import {CARD_PROGRAM} from '#/constants/card';
import {runtimeFlags} from '#/services/runtimeFlags';
import {settings} from '#/services/settings';
import {readDevelopmentParameters} from './chosenPersona';
import {getPersonaData, mockRequest, shouldMock} from './mockSwitch';
import {mockLineIncreaseOffer, mockPaymentStreak, mockVantageScoreScenario} from './zentMocks';

const flagsAtStart = {...runtimeFlags};
beforeEach(() => Object.assign(runtimeFlags, flagsAtStart, {PROD: false, API: settings.TOVRA_API_DEV}));

const refusal = (request: Promise<unknown>) =>
  request.then(
    () => 'answered',
    (reason: unknown) => [reason],
  );

test.each([
  ['201', true],
  [201, true],
  [0, false],
  ['211', false],
  ['constructor', false],
  [null, false],
])('persona %p answers: %p', async (persona, answers) => {
  runtimeFlags.PERSONA = persona;
  expect(await shouldMock()).toBe(answers);
});

test('a request is answered by the persona and programme of the moment the answer is due', async () => {
  runtimeFlags.PERSONA = '201';
  const card = mockRequest<{id: number; program: CARD_PROGRAM}>('card');
  Object.assign(runtimeFlags, {PERSONA: '101', CARD_PROGRAM: CARD_PROGRAM.ZWOT});
  expect(await card).toMatchObject({canBeActivated: true, program: CARD_PROGRAM.ZWOT});
});

test('overrides are laid over the record, which stays as it is', async () => {
  runtimeFlags.PERSONA = '201';
  const overrides = {amount: 300, isEnabled: false};
  expect(await mockRequest('spendingPlan', {overrides})).toEqual(overrides);
  expect(await mockRequest('spendingPlan')).toEqual({amount: 1000, isEnabled: true});
});

test('what no persona answers is refused without a value', async () => {
  runtimeFlags.PERSONA = '201';
  expect(await refusal(mockRequest('insightsDetailsGeico'))).toEqual([undefined]);
  expect(await refusal(mockRequest('constructor'))).toEqual([undefined]);
  const card = refusal(mockRequest('card'));
  runtimeFlags.PERSONA = 0;
  expect(await card).toEqual([undefined]);
});

test('a stored null is an answer, a missing record is not', async () => {
  runtimeFlags.PERSONA = '202';
  expect(await getPersonaData('zent.lineIncreaseOffer', 'none')).toBeNull();
  runtimeFlags.PERSONA = '201';
  expect(await getPersonaData('zent.lineIncreaseOffer', 'none')).toBe('none');
  expect(await mockLineIncreaseOffer()).toBeNull();
  runtimeFlags.PERSONA = '102';
  expect(await mockVantageScoreScenario()).toMatchObject({initialScore: 600, isValid: false});
});

test('a scenario stands in for the persona’s streak', async () => {
  runtimeFlags.PERSONA = '201';
  expect(await mockPaymentStreak()).toMatchObject({statementBalance: 1500});
  runtimeFlags.SCENARIO = 'full_streak';
  expect(await mockPaymentStreak()).toMatchObject({streak: 6});
  runtimeFlags.SCENARIO = 'no such scenario';
  expect(await mockPaymentStreak()).toMatchObject({cycleStatus: 'NO_PAYMENTS', targetTotalPaymentAmount: 0});
});

test('every parameter of the page address is there, whole numbers as numbers', () => {
  expect(readDevelopmentParameters('?persona=301&withLatency&scenario=full_streak')).toEqual({
    persona: 301,
    withLatency: '',
    scenario: 'full_streak',
  });
});
