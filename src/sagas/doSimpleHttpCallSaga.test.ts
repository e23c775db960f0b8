import {createActionFromSchema, readTwice} from '#/actions/operationSchema';
import {createStoreFn} from '#/reducers/store';

test.each([
  {seconds: 9, times: 2},
  {seconds: 25, times: 1},
])('calls that a page makes when the first fails after $seconds s: $times', async ({seconds, times}) => {
  jest.useFakeTimers();
  const requestMethod = jest.fn(
    () => new Promise((_, reject) => setTimeout(() => reject({status: 504}), seconds * 1000)),
  );
  createStoreFn().dispatch(readTwice(createActionFromSchema('card', {requestMethod})));
  await jest.advanceTimersByTimeAsync(60_000);
  expect(requestMethod).toHaveBeenCalledTimes(times);
});
