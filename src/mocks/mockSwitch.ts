import {delay} from 'es-toolkit/promise';
import {Platform} from 'react-native';
import {CARD_PROGRAM} from '#/constants/card';
import {runtimeFlags} from '#/services/runtimeFlags';
import {getPersonaKey, typedSearchParams} from './chosenPersona';

/**
 * The switch of the development back-end, which answers back-end calls from a simulated member (a persona).
 * An API function asks it first, at every call:
 *
 *     if (await shouldMock()) return mockRequest<CardResponse>('card');
 *
 * Personas and fixtures are large. They load with the first call that needs them, so whatever reads them is
 * asynchronous, and a production web build has no trace of them.
 */
export const getFixtureLibrary = () =>
  Platform.OS === 'web' && process.env.EXPO_PUBLIC_APP_ENV === 'production'
    ? Promise.reject(new Error('A production web build has no fixtures.'))
    : import('./fixtureLibrary');

export const DEFAULT_CARD_PROGRAM = CARD_PROGRAM.TOVRA_2;

/** Automated tests expect that a 401 answer does not sign the member out. */
export const isAutomatedTest =
  Platform.OS === 'web' && !runtimeFlags.PROD && 'isAutomatedTest' in typedSearchParams;

export function getCardProgramKey(): CARD_PROGRAM {
  const {cardProgram} = typedSearchParams;
  return runtimeFlags.CARD_PROGRAM ?? (typeof cardProgram === 'number' ? cardProgram : DEFAULT_CARD_PROGRAM);
}

/** Whether answers are delayed. The page address's parameter counts by its presence, whatever its value. */
export const getIsMockLatency = () => 'withLatency' in typedSearchParams || Boolean(runtimeFlags.withLatency);

/** One to three seconds, the delay of a simulated slow answer. */
export const randomLatencyInMs = () => 1000 + 2000 * Math.random();

/** Whether the call about to be made is answered by the development back-end. */
export async function shouldMock(): Promise<boolean> {
  try {
    return (await isBackEndReplaceable()) && (await getPersona()) !== undefined;
  } catch (error) {
    if (!runtimeFlags.PROD) console.error('The development back-end failed; calls go to the network.', error);
    return false;
  }
}

interface MockRequestOptions {
  /** Fields laid over the persona's record. */
  overrides?: object;
  forceFailure?: boolean;
  withLatencyForResource?: boolean;
}

/**
 * Answers from the persona who is current when the answer is due, never within the call itself. A resource
 * without a record is refused without a value, as is everything that no server has answered.
 */
export async function mockRequest<Answer extends object>(
  resource: string,
  {overrides, forceFailure, withLatencyForResource}: MockRequestOptions = {},
): Promise<Answer> {
  await delay(getIsMockLatency() || withLatencyForResource ? randomLatencyInMs() : 0);
  if (forceFailure) {
    console.error(`Forced mock network request failure for resource: ${resource}`);
    return Promise.reject();
  }
  const record = ownValue(await getPersona(), resource);
  return record == null ? Promise.reject() : ({...record, ...overrides} as Answer);
}

/** The current persona's value at a path such as "zent.paymentStreak". A stored null is a value. */
export async function getPersonaData<Value>(path: string, fallback: Value): Promise<Value> {
  const value = path.split('.').reduce<unknown>(ownValue, await getPersona());
  return value === undefined ? fallback : (value as Value);
}

/** Only test builds, and simulators with any build. Live members pay nothing more than this question. */
async function isBackEndReplaceable() {
  if (!runtimeFlags.PROD) return true;
  return Platform.OS === 'web' ? false : !(await import('expo-device')).isDevice;
}

/** The current persona's records. Calls without one, the usual case, don't load the fixtures. */
async function getPersona(): Promise<object | undefined> {
  const id = String(getPersonaKey());
  if (!/^\d{3}$/.test(id)) return undefined;
  const library = await getFixtureLibrary();
  return library.getPersonas(getCardProgramKey())[id];
}

const ownValue = (record: unknown, key: string): unknown =>
  typeof record === 'object' && record !== null && Object.hasOwn(record, key)
    ? record[key as keyof typeof record]
    : undefined;
