import type {FormName} from '#/constants/formNames';
import {createStoreFn} from '#/reducers/store';
import {isInitialDataLoadingSelector} from '#/selectors/operations';
import {initialize} from '#/services/telemetry';
import {INITIAL_PASSWORD} from '../../testServer/members';

/**
 * For tests: the real store with its tasks, used as the screens do, on a device that may hold a session already.
 * Every open session hears of refused calls, so sign out before the next store begins.
 */
export function createTestStore(authToken?: string) {
  const store = createStoreFn();
  const track = jest.fn();
  const stored = new Map(authToken ? [['authToken', authToken]] : []);
  initialize({
    segmentInterface: {
      identify: jest.fn(),
      reset: jest.fn(),
      screen: jest.fn(),
      track,
      user: {get: jest.fn()},
    },
    storageInterface: {
      get: async key => stored.get(key) ?? null,
      remove: async key => void stored.delete(key),
      set: async (key, value) => void stored.set(key, value),
    },
  });

  /** The first outcome of a submission counts. */
  const submit = (form: FormName, values: object, hasLeft = () => false) =>
    expected(
      new Promise((resolve, reject) => {
        store.dispatch({type: 'FORM_SUBMITTED', payload: {form, hasLeft, reject, resolve, values}});
      }),
    );

  return {
    dispatch: store.dispatch,
    state: store.getState,
    route: () => store.getState().router.location,
    submit,
    start: (payload: object = {}) => store.dispatch({type: 'INITIALIZE', payload}),
    /** Signs in and waits until all data has come, for which the application itself does not wait. */
    signIn: (email: string, password = INITIAL_PASSWORD, shouldRememberEmail = false) =>
      expected(
        submit('login', {email, password, shouldRememberEmail}).then(() =>
          until(() => !isInitialDataLoadingSelector(store.getState())),
        ),
      ),
    enterCode: (verificationCode: string) => submit('loginWithMfaForm', {channel: 'sms', verificationCode}),
    async signOut() {
      store.dispatch({type: 'LOGOUT', payload: {}});
      await until(() => store.getState().router.location === '/login');
    },
    /** The session token of the device. */
    storedToken: () => stored.get('authToken'),
    track,
  };
}

/** The store of a sample member, who is signed in anew for each test of the file. */
export function testMember(email = 'persona-201@ex.test'): TestStore {
  const app = {} as TestStore;
  beforeEach(async () => {
    Object.assign(app, createTestStore());
    await app.signIn(email);
  });
  afterEach(() => app.signOut());
  return app;
}

/** A refusal may come before the test asks for it. */
function expected<Outcome>(outcome: Promise<Outcome>) {
  outcome.catch(() => {});
  return outcome;
}

export type TestStore = ReturnType<typeof createTestStore>;

export const wait = (ms: number) => new Promise(resolve => setTimeout(resolve, ms));

/** A busy machine takes its time. */
const PATIENCE_MS = 20_000;

export async function until(isReached: () => unknown) {
  const end = Date.now() + PATIENCE_MS;
  while (!isReached()) {
    if (Date.now() > end) throw new Error(`Waited in vain until ${isReached}`);
    await wait(5);
  }
}
