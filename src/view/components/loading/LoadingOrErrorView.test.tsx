import {FETCH_STATUS} from '#/constants/fetchStatus';
import {fatalErrorText} from '#/copy/messages';
import {render, screen} from '#/testing';
import {Text} from '#/view/components/text/Text';
import {LoadingOrErrorView} from './LoadingOrErrorView';
import {LoadingSkeleton} from './LoadingSkeleton';

const viewOf = (loadingState?: FETCH_STATUS, useLoadOnce = false) => (
  <LoadingOrErrorView loadingState={loadingState} useLoadOnce={useLoadOnce}>
    {isLoading => <Text>{isLoading ? 'content while loading' : 'content'}</Text>}
  </LoadingOrErrorView>
);
const hasSkeleton = () => screen.queryByTestId(LoadingSkeleton.testID) !== null;

test.each([
  [false, true],
  [true, false],
])(
  'with useLoadOnce %p a load after the first success shows the skeleton: %p',
  async (useLoadOnce, isShown) => {
    const {rerender} = await render(viewOf(undefined, useLoadOnce));
    expect(hasSkeleton()).toBe(true);
    await rerender(viewOf(FETCH_STATUS.SUCCESS, useLoadOnce));
    expect(screen.getByText('content')).toBeTruthy();
    await rerender(viewOf(FETCH_STATUS.FETCHING, useLoadOnce));
    expect(screen.getByText('content while loading')).toBeTruthy();
    expect(hasSkeleton()).toBe(isShown);
    await rerender(viewOf(FETCH_STATUS.FAIL, useLoadOnce));
    expect(screen.getByText(fatalErrorText)).toBeTruthy();
    expect(screen.queryByText(/content/)).toBeNull();
  },
);
