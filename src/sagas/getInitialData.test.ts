import {runSaga} from 'redux-saga';
import {doSimpleHttpCallSaga} from './doSimpleHttpCallSaga';
import {getInitialData} from './getInitialData';

jest.mock('./doSimpleHttpCallSaga');

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('answers that never come hold a sign-in for ten seconds', async () => {
  jest.mocked(doSimpleHttpCallSaga).mockReturnValue(new Promise(() => {}) as never);
  const goOn = jest.fn();
  runSaga({}, getInitialData).toPromise().then(goOn);
  await jest.advanceTimersByTimeAsync(9_900);
  expect(goOn).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(200);
  expect(goOn).toHaveBeenCalled();
});
