import {Suspense} from 'react';
import {Text, View} from 'react-native';
import {act, render, screen} from '#/testing';
import {ErrorBoundary} from '#/view/components/notices/ErrorBoundary';
import {onDemand} from './onDemand';

test('a page that could not be fetched for a minute is fetched again at the next visit', async () => {
  jest.useFakeTimers();
  let hasNetwork = false;
  const Page = onDemand(async () => {
    if (!hasNetwork) throw new Error('Offline');
    return () => <Text>The page</Text>;
  });
  const visit = (number: number) => (
    <View>
      <ErrorBoundary fallback={<Text>Sorry</Text>} key={number}>
        <Suspense fallback={<Text>Waiting</Text>}>
          <Page />
        </Suspense>
      </ErrorBoundary>
    </View>
  );
  const {rerender} = await render(visit(1));
  expect(screen.getByText('Waiting')).toBeTruthy();
  await act(() => jest.advanceTimersByTimeAsync(60_500));
  expect(screen.getByText('Sorry')).toBeTruthy();

  await act(() => jest.advanceTimersByTimeAsync(1000));
  hasNetwork = true;
  await rerender(visit(2));
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(screen.getByText('The page')).toBeTruthy();
});
