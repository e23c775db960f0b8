/*
 * Checks that errors, texts and failed calls reach the reporter without the queries of their
 * addresses, and that logging never throws. The mock reporter has to be handed to initialize
 * before anything is logged.
 */
import {logError, logWarning} from './logger';
import {initialize} from './telemetry';

const reporter = {captureException: jest.fn(), captureMessage: jest.fn(), setUser: jest.fn()};
initialize({
  sentryInterface: reporter,
  storageInterface: {get: async () => null, set: async () => {}, remove: async () => {}},
});

test.each([
  ['text', 'No page at https://app.tovra.example/confirm?token=SECRET, sorry'],
  ['error', new Error('Cannot open "/confirm?token=SECRET"')],
  ['name with an apostrophe', "Cannot open /confirm?name=O'SECRET"],
  ['failed call', {body: {}, status: 401, url: 'https://api.tovra.example/api/mfa?code=SECRET'}],
])('reports a %s without what its address carries', (_, problem) => {
  logError(problem, 'Opening /login?urlToken=SECRET');
  const [error, hint] = reporter.captureException.mock.calls[0];
  expect(error).toBeInstanceOf(Error);
  expect(`${error.message} ${error.stack} ${JSON.stringify(hint)}`).not.toContain('SECRET');
  // The path must survive, or a report would not tell which page or call failed.
  expect(error.message).toMatch(/\/confirm|\/api\/mfa/);
});

test('never throws', () => {
  reporter.captureException.mockImplementation(() => {
    throw new Error('offline');
  });
  // An object without a prototype makes String throw inside asError, before the reporter is
  // reached.
  expect(() => logError(Object.create(null))).not.toThrow();
  expect(() => logWarning('odd')).not.toThrow();
});
