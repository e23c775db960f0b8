import {delay} from 'es-toolkit/promise';
import {LineIncreaseOfferStatus} from '#/constants/paymentStreak';
import type {LineIncreaseOffer, PaymentStreak, ZentVantageScore} from '#/reducers/root/zent';
import {runtimeFlags} from '#/services/runtimeFlags';
import {typedSearchParams} from './chosenPersona';
import {getFixtureLibrary, getPersonaData, randomLatencyInMs} from './mockSwitch';

/*
 * The development answers of the Zent programme. An API function calls them after `shouldMock`; as there, the
 * fixtures behind them load on demand.
 */

/** The streak of the scenario that the page address or the flag names, else the persona's. */
export async function mockPaymentStreak(): Promise<PaymentStreak> {
  const {getPaymentStreakScenario, newUserPaymentStreak} = await fixtures();
  const scenario = typedSearchParams.scenario || runtimeFlags.SCENARIO;
  return scenario
    ? getPaymentStreakScenario(scenario)
    : getPersonaData('zent.paymentStreak', newUserPaymentStreak);
}

export const mockLineIncreaseOffer = () =>
  getPersonaData<LineIncreaseOffer | null>('zent.lineIncreaseOffer', null);

export async function mockVantageScoreScenario(): Promise<ZentVantageScore | null> {
  return getPersonaData('zent.vantageScore', (await fixtures()).newUserVantageScore);
}

/** Answers the member's decision on an offer, whichever offer it was, after a second or more. */
export async function answeredLineIncreaseOffer(status: LineIncreaseOfferStatus): Promise<LineIncreaseOffer> {
  await delay(randomLatencyInMs());
  const {acceptedLineIncreaseOffer, declinedLineIncreaseOffer} = await fixtures();
  return status === LineIncreaseOfferStatus.ACCEPTED ? acceptedLineIncreaseOffer : declinedLineIncreaseOffer;
}

const fixtures = async () => (await getFixtureLibrary()).zent;
