import {settings} from '../settings';
import {startErrorReporting} from '.';

const mockReport = jest.fn();
jest.mock('@sentry/react-native', () => ({init: mockInit, setTags() {}}));

/** As the package does it: its handler reports, and hands the error on. */
function mockInit() {
  const next = ErrorUtils.getGlobalHandler();
  ErrorUtils.setGlobalHandler((error, isFatal) => {
    mockReport(error);
    next(error, isFatal);
  });
}

test('an error that ends the application while it starts is reported first, and once', () => {
  jest.useFakeTimers();
  const endApplication = jest.fn();
  ErrorUtils.setGlobalHandler(endApplication);
  Object.assign(settings, {SENTRY_PUBLIC_DSN_NATIVE_PROD: 'https://key@reports.test/1'});
  startErrorReporting({});

  const error = new Error('No first screen');
  ErrorUtils.getGlobalHandler()(error, true);
  expect(mockReport.mock.calls).toEqual([[error]]);
  expect(endApplication.mock.calls).toEqual([[error, true]]);
});
