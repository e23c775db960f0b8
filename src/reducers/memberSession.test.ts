import {readdirSync} from 'node:fs';
import {operationsMadeOnInitialLoad} from '#/reducers/root/meta/boundaryOperations';
import {getOperationStatuses} from '#/selectors/operations';
import * as logger from '#/services/logger';
import {runtimeFlags} from '#/services/runtimeFlags';
import {initialize} from '#/services/telemetry';
import {INITIAL_PASSWORD} from '../../testServer/members';
import {startTestServer} from '../../testServer/server';
import {initialState} from './root';
import type {RootState} from './root/types';
import {type AppStore, createStoreFn} from './store';

/** The real store with its real tasks against a back-end over HTTP, and no screen. */

let server: Awaited<ReturnType<typeof startTestServer>>;

beforeAll(async () => {
  server = await startTestServer();
  runtimeFlags.API = server.url;
  const stored = new Map<string, string>();
  initialize({
    storageInterface: {
      get: async key => stored.get(key) ?? null,
      remove: async key => void stored.delete(key),
      set: async (key, value) => void stored.set(key, value),
    },
  });
});
afterAll(() => server.close());

async function signedIn(): Promise<AppStore> {
  const store = createStoreFn();
  const values = {email: 'persona-201@ex.test', password: INITIAL_PASSWORD};
  await new Promise((resolve, reject) => {
    store.dispatch({type: 'FORM_SUBMITTED', payload: {form: 'login', reject, resolve, values}});
  });
  const isLoading = () => Object.values(getOperationStatuses(store.getState())).includes('FETCHING');
  await until(() => !isLoading());
  return store;
}

async function until(isReached: () => boolean) {
  while (!isReached()) await new Promise(resolve => setTimeout(resolve, 5));
}

const notLoaded = (state: RootState) =>
  operationsMadeOnInitialLoad.filter(name => getOperationStatuses(state)[name] !== 'SUCCESS');

test('a session loads everything and leaves nothing behind', async () => {
  const store = await signedIn();
  expect(notLoaded(store.getState())).toEqual([]);
  expect(store.getState().router.location).toBe('/app');

  store.dispatch({type: 'LOGOUT', payload: {}});
  await until(() => store.getState().router.location === '/login');
  const {meta, router, ...slices} = store.getState();
  expect({...slices, meta: initialState.meta, router: initialState.router}).toEqual(initialState);
  expect(meta.boundaryOperations).toEqual(initialState.meta.boundaryOperations);
});

/** Everything that screens read with nothing but the state. */
const stateSelectors = readdirSync(`${__dirname}/../selectors`)
  .filter(file => !file.includes('.test.'))
  .flatMap(file => Object.entries(require(`../selectors/${file}`) as Record<string, unknown>))
  .filter((entry): entry is [string, (state: RootState) => unknown] => {
    const [name, exported] = entry;
    return /^(?!create).*Selector$/.test(name) && typeof exported === 'function' && exported.length <= 1;
  });

test('whichever call fails, the member gets in, the rest is there and every selector has an answer', async () => {
  const logError = jest.spyOn(logger, 'logError');
  server.control.clear();
  await signedIn();
  const paths = new Set(server.control.requests.map(({path}) => path));
  paths.delete('api/login');
  expect(paths.size).toBeGreaterThan(operationsMadeOnInitialLoad.length);

  const problems: object[] = [];
  for (const path of paths) {
    server.control.clear();
    server.control.addRule({path, status: 500});
    const state = (await signedIn()).getState();
    if (state.router.location !== '/app') problems.push({path, location: state.router.location});
    if (notLoaded(state).length > 1) problems.push({path, notLoaded: notLoaded(state)});
    for (const [name, select] of stateSelectors) {
      try {
        select(state);
      } catch (error) {
        problems.push({path, name, error});
      }
    }
  }
  expect(problems).toEqual([]);
  expect(logError.mock.calls.filter(([, context]) => context?.startsWith('Uncaught'))).toEqual([]);
});
