import {createActionFromSchema, readTwice} from '#/actions/operationSchema';
import {createStoreFn} from '#/reducers/store';

test.each([
  {seconds: 9, times: 2},
  {seconds: 25, times: 1},
  {onlineAfter: 20, seconds: 25, times: 2},
])('calls of a page whose first one fails: %j', async ({onlineAfter, seconds, times}) => {
  jest.useFakeTimers();
  const requestMethod = jest.fn(
    () => new Promise((_, reject) => setTimeout(() => reject({status: 504}), seconds * 1000)),
  );
  createStoreFn().dispatch(readTwice(createActionFromSchema('card', {requestMethod})));
  if (onlineAfter) setTimeout(() => window.dispatchEvent(new Event('online')), onlineAfter * 1000);
  await jest.advanceTimersByTimeAsync(60_000);
  expect(requestMethod).toHaveBeenCalledTimes(times);
});
