import {Text} from 'react-native';
import {act, press, render, screen} from '#/testing';
import {useCountDown} from './useCountDown';

function Clock() {
  const {resetCountDown, timeLeftDisplay} = useCountDown();
  return <Text onPress={resetCountDown}>{timeLeftDisplay}</Text>;
}

test('counts a minute down by the clock, also through a time without timers', async () => {
  jest.useFakeTimers();
  await render(<Clock />);
  expect(screen.getByText('01:00')).toBeTruthy();
  await act(async () => jest.advanceTimersByTime(1000));
  expect(screen.getByText('00:59')).toBeTruthy();

  jest.setSystemTime(Date.now() + 40_000);
  await act(async () => jest.advanceTimersByTime(1000));
  expect(screen.getByText('00:18')).toBeTruthy();
  await act(async () => jest.advanceTimersByTime(30_000));
  await act(async () => press(screen.getByText('00:00')));
  expect(screen.getByText('01:00')).toBeTruthy();
  jest.useRealTimers();
});
