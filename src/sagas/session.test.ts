import {postConnection, updateSpendingPlan} from '#/actions/requests';
import {testBackEnd} from '#/testing/testBackEnd';
import {createTestStore, type TestStore, until, wait} from '#/testing/testStore';
import type {Rule} from '../../testServer/control';

/** What one member has begun when the next one signs in, in the real store against a back-end over HTTP. */

const server = testBackEnd();
const [FIRST, NEXT] = ['persona-301@ex.test', 'persona-201@ex.test'];

const requestsOfNext = () =>
  server.control.requests
    .filter(({email}) => email === NEXT)
    .map(({method, path}) => `${method} ${path}`)
    .toSorted();

/** What the next member's session sends and shows, after whatever the first one has left. */
async function sessionAfter(begin: (app: TestStore) => Promise<unknown>) {
  const app = createTestStore();
  await app.signIn(FIRST);
  await begin(app);
  await app.signIn(NEXT);
  await server.atRest();
  const {modals, notifications} = app.state().meta;
  const session = {modals, requests: requestsOfNext(), toast: notifications.data};
  await app.signOut();
  return session;
}

const feedback = {feedback: 'Nice', rating: 5, source: 'settings'};
const password = {newPassword: 'N3w-secret', newPasswordConfirmation: 'N3w-secret'};
const income = {annualIncome: '52000', employmentStatus: 'EMPLOYED', housingCost: '900'};
const bank = {aggregatorIdentifier: null, publicToken: 'public-token'};

test.each<[string, Rule, (app: TestStore) => unknown]>([
  ['feedback', {path: 'api/app-feedback'}, app => app.submit('submitAppFeedback', feedback)],
  ['a password', {method: 'PUT', path: 'api/login'}, app => app.submit('changePassword', password)],
  ['an income', {method: 'POST', path: 'api/income'}, app => app.submit('incomeUpdate', income)],
  [
    'a bank',
    {method: 'POST', path: 'api/institutions/connections'},
    app => app.dispatch(postConnection(bank)),
  ],
  [
    'a spending plan',
    {method: 'POST', path: 'api/spending-plan'},
    app => app.dispatch(updateSpendingPlan({amount: 400, enable: true})),
  ],
])('%s that is answered late, or never, is nothing to the next member', async (_name, rule, begin) => {
  const expected = await sessionAfter(async () => {});
  for (const end of [{}, {status: 0}]) {
    server.reset();
    const {method, path = ''} = rule;
    const isSent = () => server.requestsOf(path).some(request => request.method === (method ?? 'POST'));
    const session = await sessionAfter(async app => {
      server.control.addRule({...rule, ...end, delayMs: 300, times: 1});
      const outcome = begin(app);
      await until(isSent);
      if (outcome instanceof Promise) setImmediate(() => expect(outcome).rejects.toEqual({}));
      await wait(0);
    });
    expect(session).toEqual(expected);
  }
});
