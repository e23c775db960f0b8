import {testBackEnd} from '#/testing/testBackEnd';
import {createTestStore, type TestStore} from '#/testing/testStore';

/** The real store and tasks against a back-end over HTTP. */

const server = testBackEnd();
let app: TestStore;

beforeEach(async () => {
  app = createTestStore();
  await app.signIn('persona-201@ex.test', undefined, true);
});
afterEach(() => app.signOut());

const onUpdate = (rule: object) =>
  server.control.addRule({method: 'PATCH', path: 'api/user', times: 1, ...rule});

test('when no answer comes, or one that says nothing, the profile tells whether a change was taken', async () => {
  const before = app.state().user.city;
  for (const rule of [{status: 0}, {status: 500}, {body: '<html></html>', status: 200}]) {
    onUpdate(rule);
    await expect(app.submit('address', {address1: '1 Elm', city: 'Rome'})).rejects.toMatchObject({
      formError: expect.stringContaining("didn't work"),
    });
    expect(app.state().user.city).toBe(before);
  }
  onUpdate({isAnswerLost: true});
  await app.submit('address', {address1: '1 Elm', city: 'Rome'});
  expect(app.state().user.city).toBe('Rome');
});

test('a new e-mail address is the one that the sign-in form remembers', async () => {
  await app.submit('editEmailAddress', {email: 'New@ex.test ', emailConfirmation: 'new@ex.test'});
  expect(app.state().meta.auth.rememberedEmail).toBe('New@ex.test');
});
