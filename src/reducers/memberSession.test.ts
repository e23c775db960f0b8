import {readdirSync} from 'node:fs';
import {operationsMadeOnInitialLoad} from '#/reducers/root/meta/boundaryOperations';
import {getOperationStatuses} from '#/selectors/operations';
import * as logger from '#/services/logger';
import {testBackEnd} from '#/testing/testBackEnd';
import {createTestStore, type TestStore} from '#/testing/testStore';
import {initialState} from './root';
import type {RootState} from './root/types';

/** The real store with its real tasks against a back-end over HTTP, and no screen. */

const server = testBackEnd();

async function signedIn(): Promise<TestStore> {
  const app = createTestStore();
  await app.signIn('persona-201@ex.test');
  return app;
}

const notLoaded = (state: RootState) =>
  operationsMadeOnInitialLoad.filter(name => getOperationStatuses(state)[name] !== 'SUCCESS');

test('a session loads everything and leaves nothing behind', async () => {
  const app = await signedIn();
  expect(notLoaded(app.state())).toEqual([]);
  expect(app.route()).toBe('/app');

  await app.signOut();
  const {meta, router, ...slices} = app.state();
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
  await (await signedIn()).signOut();
  const paths = new Set(server.control.requests.map(({path}) => path));
  paths.delete('api/login');
  expect(paths.size).toBeGreaterThan(operationsMadeOnInitialLoad.length);

  const problems: object[] = [];
  for (const path of paths) {
    server.control.clear();
    server.control.addRule({path, status: 500});
    const app = await signedIn();
    const state = app.state();
    if (state.router.location !== '/app') problems.push({path, location: state.router.location});
    if (notLoaded(state).length > 1) problems.push({path, notLoaded: notLoaded(state)});
    for (const [name, select] of stateSelectors) {
      try {
        select(state);
      } catch (error) {
        problems.push({path, name, error});
      }
    }
    await app.signOut();
  }
  expect(problems).toEqual([]);
  expect(logError.mock.calls.filter(([, context]) => context?.startsWith('Uncaught'))).toEqual([]);
});
