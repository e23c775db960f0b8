/*
 * Runs the test server over real HTTP and checks sign-in, the second factor, the separation of
 * members and the rules that make requests fail. One server on a free port serves the whole suite
 * and is reset after each test, so every test signs in anew. Helpers send a request and return its
 * status with the parsed body, in the snake_case names of the wire. Rules are set both through
 * HTTP, as another process would, and directly on the server's control object.
 */
import {startTestServer} from './server';

let server: Awaited<ReturnType<typeof startTestServer>>;
beforeAll(async () => {
  server = await startTestServer();
});
// Sessions end here too, so a token cannot be carried over into the next test.
afterEach(() => server.reset());
afterAll(() => server.close());

async function call(method: string, path: string, authorization: string, payload?: object) {
  // The server's address ends in a slash, so paths are given without a leading one. The JSON
  // content type goes along only with a payload, and the server parses a body only when it is
  // there.
  const response = await fetch(server.url + path, {
    method,
    headers: {Authorization: authorization, ...(payload && {'Content-Type': 'application/json'})},
    body: payload && JSON.stringify(payload),
  });
  const text = await response.text();
  // Handlers that return nothing send an empty body, which JSON.parse would reject. Text that is
  // not JSON still throws, and the last test relies on that.
  return {status: response.status, body: text ? JSON.parse(text) : undefined};
}

const signIn = (email: string, password = 'Password1') =>
  call('GET', 'api/login', `Basic ${btoa(`${email}:${password}`)}`);
const tokenOf = async (email: string) => `Bearer ${(await signIn(email)).body.token}`;

test.each([
  [
    'persona-201@ex.test',
    'wrong',
    {status: 401, body: {has_more_attempts: true, must_reset_password: false}},
  ],
  ['persona-201+last-attempt@ex.test', 'wrong', {status: 401, body: {has_more_attempts: false}}],
  ['persona-201+must-reset@ex.test', 'Password1', {status: 401, body: {must_reset_password: true}}],
  ['persona-201+blocked@ex.test', 'Password1', {status: 403, body: {error: 'Access forbidden'}}],
])('%s with the password "%s" is refused', async (email, password, refusal) => {
  expect(await signIn(email, password)).toMatchObject(refusal);
});

test('a second factor is asked for before anything else is answered', async () => {
  const half = await tokenOf('persona-302+mfa@ex.test');
  // The password was right, so a token exists, but it opens nothing except the code check.
  expect(await call('GET', 'api/card', half)).toEqual({status: 403, body: {reason: 'mfa'}});
  expect(await call('GET', 'api/mfa?code=410410', half)).toMatchObject({status: 410});
  // A correct code brings a new token; the first one goes on lacking its second factor.
  const {body} = await call('GET', 'api/mfa?code=123456', half);
  expect(await call('GET', 'api/card', `Bearer ${body.token}`)).toMatchObject({
    status: 200,
    body: {status: 'S'},
  });
  expect(await call('GET', 'api/card', 'Bearer unknown')).toMatchObject({status: 401});
});

test('a member sees what they changed, and nobody else does', async () => {
  // Both addresses name the same persona, yet each must get records of its own.
  const [mine, other] = [await tokenOf('persona-201+me@ex.test'), await tokenOf('persona-201@ex.test')];
  const scheduled = async (token: string) =>
    (await call('GET', 'api/scheduled-payments', token)).body.scheduled_payments;

  const payment = {amount: '25.00', amountType: 'OTHER', date: '2021-03-05T14:07:09Z', paymentSourceId: 998};
  const {body} = await call('POST', 'api/scheduled-payments', mine, payment);
  expect(await scheduled(mine)).toEqual([
    expect.objectContaining({payment_id: body.payment_id, amount: '25.00'}),
  ]);
  expect(await scheduled(other)).toEqual([]);
  await call('DELETE', `api/scheduled-payments/${body.payment_id}`, mine);
  expect(await scheduled(mine)).toEqual([]);
});

test('rules from another process make requests of one member fail, as often as they say', async () => {
  const email = 'persona-201@ex.test';
  const [token, other] = [await tokenOf(email), await tokenOf('persona-202@ex.test')];
  const down = {email, path: 'api/card', status: 500, body: {message: 'Down'}, times: 1};
  await call('POST', 'test-control', '', down);
  // Without an address the rule fits any member's request, and status 0 cuts the connection, so
  // fetch rejects instead of giving an answer.
  await call('POST', 'test-control', '', {path: 'api/user', status: 0, times: 1});
  // This request comes first to show that another member does not use up the single failure.
  expect(await call('GET', 'api/card', other)).toMatchObject({status: 200});
  expect(await call('GET', 'api/card', token)).toEqual({status: 500, body: {message: 'Down'}});
  expect(await call('GET', 'api/card', token)).toMatchObject({status: 200});
  await expect(call('GET', 'api/user', token)).rejects.toThrow();
  const {body} = await call('GET', 'test-control', '');
  // The sign-in is listed as well, since its address is read from the credentials, and so are the
  // requests that a rule made fail.
  const mine = body.filter((request: {email: string}) => request.email === email);
  expect(mine.map(({path}: {path: string}) => path)).toEqual([
    'api/login',
    'api/card',
    'api/card',
    'api/user',
  ]);
});

test('an answer can get lost after the back-end has done its part, and a proxy can answer instead', async () => {
  const token = await tokenOf('persona-304@ex.test');
  const [{payment_id: id}] = (await call('GET', 'api/scheduled-payments', token)).body.scheduled_payments;
  server.control.addRule({
    method: 'DELETE',
    path: 'api/scheduled-payments/:id',
    isAnswerLost: true,
    times: 1,
  });
  await expect(call('DELETE', `api/scheduled-payments/${id}`, token)).rejects.toThrow('fetch failed');
  // The empty list proves that the payment was deleted although the client saw only a broken
  // connection.
  expect((await call('GET', 'api/scheduled-payments', token)).body.scheduled_payments).toEqual([]);

  // A text body is sent as HTML with status 200, so the failure comes from parsing it, not from
  // the status.
  server.control.addRule({path: 'api/card', status: 200, body: '<html>'});
  await expect(call('GET', 'api/card', token)).rejects.toThrow(SyntaxError);
});
