import {createElement, lazy, Suspense} from 'react';
import {act, render} from '#/testing';
import {Text} from '#/view/components/text/Text';
import {LiveRegion} from './LiveRegion';

const Late = lazy(() => new Promise<never>(() => {}));

const page = (hasMore: boolean) =>
  createElement(
    Suspense,
    {fallback: null},
    createElement(LiveRegion, null, createElement(Text, null, 'Saved')),
    hasMore && createElement(Late),
  );

test('what is hidden before it has been spoken, while something beside it loads, does no harm', async () => {
  jest.useFakeTimers();
  const {rerender} = await render(page(false));
  await rerender(page(true));
  await act(async () => void jest.runOnlyPendingTimers());
});
