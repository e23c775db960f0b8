import {getCreditLineUpgrade} from '#/api/credit';
import {createStoreFn} from '#/reducers/store';

jest.mock('#/api/credit');

const answer = (status: string) => ({offer: {status}}) as never;
const start = {type: 'START_CREDIT_LINE_UPGRADE_EVALUATION_SUCCEEDED'} as const;

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('asks every second until the decision has fallen', async () => {
  jest
    .mocked(getCreditLineUpgrade)
    .mockResolvedValueOnce(answer('EVALUATION_IN_PROGRESS'))
    .mockResolvedValueOnce(undefined as never)
    .mockResolvedValue(answer('COMPLETE'));
  const store = createStoreFn();
  store.dispatch(start);
  await jest.advanceTimersByTimeAsync(10_000);
  expect(getCreditLineUpgrade).toHaveBeenCalledTimes(3);
  expect(store.getState().meta.boundaryOperations.getCreditLineUpgrade.responseCount).toBe(2);
});

test('gives up after two minutes, and at once when the member signs out', async () => {
  jest.mocked(getCreditLineUpgrade).mockResolvedValue(answer('EVALUATION_IN_PROGRESS'));
  const store = createStoreFn();
  store.dispatch(start);
  await jest.advanceTimersByTimeAsync(300_000);
  expect(getCreditLineUpgrade).toHaveBeenCalledTimes(120);

  store.dispatch(start);
  store.dispatch({type: 'LOGOUT', payload: {}});
  await jest.advanceTimersByTimeAsync(5000);
  expect(getCreditLineUpgrade).toHaveBeenCalledTimes(121);
});

test('follows a decision whose start was not confirmed, unless there is none', async () => {
  jest.mocked(getCreditLineUpgrade).mockResolvedValueOnce(answer('NOT_STARTED'));
  const store = createStoreFn();
  const lostAnswer = {type: 'START_CREDIT_LINE_UPGRADE_EVALUATION_FAILED', payload: {url: ''}} as const;
  store.dispatch(lostAnswer);
  await jest.advanceTimersByTimeAsync(5000);
  expect(getCreditLineUpgrade).toHaveBeenCalledTimes(1);

  jest
    .mocked(getCreditLineUpgrade)
    .mockResolvedValueOnce(answer('EVALUATION_IN_PROGRESS'))
    .mockResolvedValue(answer('COMPLETE'));
  store.dispatch(lostAnswer);
  await jest.advanceTimersByTimeAsync(5000);
  expect(getCreditLineUpgrade).toHaveBeenCalledTimes(3);

  jest.mocked(getCreditLineUpgrade).mockResolvedValue(answer('EVALUATION_IN_PROGRESS'));
  store.dispatch(lostAnswer);
  store.dispatch({type: 'LOGOUT', payload: {}});
  await jest.advanceTimersByTimeAsync(5000);
  expect(getCreditLineUpgrade).toHaveBeenCalledTimes(4);
});
