/*
 * Checks both directions between the developer menu and the runtime flags: that applying a choice
 * dispatches the expected actions and sets the expected flags, and which persona and category the
 * menu opens with. Both tables work on the one shared runtimeFlags object, so each row first puts
 * the start values back and then lays its own flags over them.
 */
import {CARD_PROGRAM} from '#/constants/card';
import {typedSearchParams} from '#/mocks/chosenPersona';
import {runtimeFlags} from '#/services/runtimeFlags';
import {settings} from '#/services/settings';
import {applyChoice, type MenuChoice, readChoice} from './menuChoice';

const {TOVRA_API_DEV, TOVRA_API_PROD} = settings;
/**
 * A copy, since the tests and applyChoice change runtimeFlags itself in place.
 */
const flagsAtStart = {...runtimeFlags};
/**
 * All three must match for applyChoice to see the same member; a different card programme alone is
 * enough for a dispatch.
 */
const inUse = {CARD_PROGRAM: CARD_PROGRAM.TOVRA_2, PERSONA: '201', PERSONA_CATEGORY: 'ACTIVE_USER'} as const;

interface Case {
  flags: Partial<typeof runtimeFlags>;
  changes?: Partial<MenuChoice>;
  actions: unknown[];
  /**
   * Only the flags named here are compared, so an empty object checks none.
   */
  flagsAfter: Partial<typeof runtimeFlags>;
}

test.each<[string, Case]>([
  [
    'latency alone changes nothing else',
    {
      flags: {API: TOVRA_API_PROD},
      changes: {isLatencyEnabled: true},
      actions: [],
      flagsAfter: {API: TOVRA_API_PROD, CARD_PROGRAM: null, withLatency: true},
    },
  ],
  [
    'a new back-end drops the choice of a sample member',
    {
      flags: {API: TOVRA_API_PROD},
      changes: {api: TOVRA_API_DEV, cardProgram: CARD_PROGRAM.ZWOT, persona: '101'},
      actions: [{payload: TOVRA_API_DEV, type: '__DEV__SET_API'}],
      flagsAfter: {CARD_PROGRAM: null, PERSONA: null},
    },
  ],
  [
    'a sample member of another programme',
    {
      flags: {API: TOVRA_API_DEV, ...inUse},
      changes: {cardProgram: CARD_PROGRAM.ZWOT},
      actions: [{payload: 201, type: '__DEV__SET_PERSONA'}],
      flagsAfter: {CARD_PROGRAM: CARD_PROGRAM.ZWOT},
    },
  ],
  [
    'no sample member',
    {
      flags: {API: TOVRA_API_DEV, ...inUse},
      changes: {persona: ''},
      actions: [{payload: 0, type: '__DEV__SET_PERSONA'}],
      flagsAfter: {},
    },
  ],
  ['what is in use already', {flags: {API: TOVRA_API_DEV, ...inUse}, actions: [], flagsAfter: inUse}],
])('%s', (_, {actions, changes, flags, flagsAfter}) => {
  Object.assign(runtimeFlags, flagsAtStart, flags);
  const dispatch = jest.fn();
  applyChoice({...readChoice(), ...changes}, dispatch);
  expect(dispatch.mock.calls.flat()).toEqual(actions);
  expect(runtimeFlags).toMatchObject(flagsAfter);
});

// The string '0' is not empty and so beats the address, but no category's default starts with 0,
// which leaves ACTIVE_USER. 303 finds its category through the default 301.
test.each([
  [null, undefined, '201', 'ACTIVE_USER'],
  [null, 303, '303', 'DELINQUENT_OR_NEEDS_REMEDIATION'],
  [104, 303, '104', 'NEW_USER'],
  ['0', 303, '0', 'ACTIVE_USER'],
])('persona %p, address %p: the menu opens with %p of %p', (persona, address, initialPersona, category) => {
  Object.assign(runtimeFlags, flagsAtStart, {API: TOVRA_API_DEV, PERSONA: persona});
  typedSearchParams.persona = address;
  expect(readChoice()).toMatchObject({persona: initialPersona, personaCategory: category});
  // The production back-end overrides the persona of both the menu and the address.
  runtimeFlags.API = TOVRA_API_PROD;
  expect(readChoice().persona).toBe('');
});
