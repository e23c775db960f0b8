import {AppState, type AppStateStatus} from 'react-native';
import {watchSessionTime} from './watchSessionTime';

const MINUTE = 60_000;

let stop: () => void;
let changeTo: (status: AppStateStatus) => void;
const remove = jest.fn();
const onExpired = jest.fn();
const onIdle = jest.fn();

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    changeTo = listener as typeof changeTo;
    return {remove} as never;
  });
  stop = watchSessionTime({onExpired, onIdle});
});

const pass = (minutes: number) => jest.advanceTimersByTime(minutes * MINUTE);
/** The phone stops the application's timers; only the clock goes on. */
const sleep = (minutes: number) => jest.setSystemTime(Date.now() + minutes * MINUTE);

const outcome = () => [onExpired.mock.calls.length, onIdle.mock.calls.length];

test('half an hour in use ends the session, short absences included', () => {
  pass(20);
  changeTo('inactive');
  pass(4);
  changeTo('active');
  pass(5.9);
  expect(outcome()).toEqual([0, 0]);
  pass(0.1);
  expect(outcome()).toEqual([1, 0]);
});

test('five minutes away end the session, counted from the first step out of sight', () => {
  changeTo('inactive');
  pass(3);
  changeTo('background');
  pass(2);
  expect(outcome()).toEqual([0, 1]);
});

test.each([
  [4.9, [0, 0]],
  [5, [0, 1]],
  [60, [0, 1]],
])('after %d minutes of a sleeping phone the outcomes are %j', (minutes, expected) => {
  changeTo('background');
  sleep(minutes);
  changeTo('active');
  pass(20);
  expect(outcome()).toEqual(expected);
});

test('a session whose time ran out during a short sleep ends with the return', () => {
  pass(28);
  changeTo('background');
  sleep(4);
  changeTo('active');
  expect(outcome()).toEqual([1, 0]);
});

test('nothing follows once the pages are gone', () => {
  changeTo('background');
  stop();
  pass(60);
  expect(outcome()).toEqual([0, 0]);
  expect(remove).toHaveBeenCalled();
});
