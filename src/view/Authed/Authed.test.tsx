import {Platform, ScrollView, type ScrollViewProps, Text, type ViewProps} from 'react-native';
import {SafeAreaProvider} from 'react-native-safe-area-context';
import {Provider} from 'react-redux';
import {legacy_createStore} from 'redux';
import {setRoute} from '#/actions/creators';
import type {OperationName} from '#/actions/operationSchema';
import {FETCH_STATUS} from '#/constants/fetchStatus';
import {CONNECTION_SYNC_STATUSES} from '#/constants/institutions';
import {routerPaths} from '#/constants/routerPaths';
import {initialState, rootReducer} from '#/reducers/root';
import type {InstitutionsState} from '#/reducers/root/institutions';
import type {RootState} from '#/reducers/root/types';
import {getOperationStatus} from '#/selectors/operations';
import {act, press, render, screen, within} from '#/testing';
import {Authed} from '.';
import {authedRoutes} from './authedRoutes';

const noInsets = {
  frame: {height: 800, width: 390, x: 0, y: 0},
  insets: {bottom: 0, left: 0, right: 0, top: 0},
};

interface FrameOptions extends Partial<RootState> {
  brokenPath?: string;
}

/** Gives every page a content that says its path, and shows the frame. */
async function openFrame(location: string, {brokenPath, ...state}: FrameOptions = {}) {
  for (const route of authedRoutes) {
    route.component = () => {
      if (route.location === brokenPath) throw new Error('broken page');
      return <Text>{`page ${route.location}`}</Text>;
    };
  }
  const store = legacy_createStore(rootReducer, {...initialState, ...state});
  store.dispatch(setRoute(location));
  await render(
    <Provider store={store}>
      <SafeAreaProvider initialMetrics={noInsets}>
        <Authed />
      </SafeAreaProvider>
    </Provider>,
  );
  return {go: (path: string) => act(async () => void store.dispatch(setRoute(path))), store};
}

const tab = (key: string) => screen.getByTestId(`${key}-tab`);
const titleIs = (text: string) =>
  screen.getByRole(Platform.OS === 'web' ? 'heading' : 'header', {name: text});

beforeEach(() => {
  if (Platform.OS === 'web') {
    window.scrollTo = (first?: number | ScrollToOptions, top?: number) =>
      void browserPage.scroll((typeof first === 'number' ? top : first?.top) ?? 0);
  }
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test('every address of the signed-in frame has a page', () => {
  // The sign-out has none.
  const {logout: _, ...paths} = routerPaths;
  const inFrame = Object.values(paths).filter(path => path.startsWith(routerPaths.overview));
  expect(authedRoutes.map(({location}) => location).sort()).toEqual(inFrame.sort());
});

test('a tab opens its page', async () => {
  const {store} = await openFrame(routerPaths.overview);
  titleIs('Home');
  expect(within(screen.getByTestId('overview-scene')).getByText('page /app')).toBeTruthy();

  await act(async () => press(tab('accounts')));
  expect(store.getState().router.location).toBe(routerPaths.accounts);
  titleIs('Accounts');
  expect(within(tab('accounts')).getByText('Accounts')).toBeTruthy();
  expect(within(tab('overview')).queryByText('Home')).toBeNull();
});

test.each([
  [{}, ['Home', 'Payments', 'Accounts', 'Insights', 'Perks']],
  [{zent: true}, ['Home', 'Payments', 'Accounts', 'Zent', 'Insights', 'Perks']],
  [{bankRelinking: true}, ['Home', 'Payments', 'Accounts, needs attention', 'Insights', 'Perks']],
])('with the flags %p and a broken bank connection the tabs are %p', async (featureFlags, labels) => {
  const connections = [{status: CONNECTION_SYNC_STATUSES.loginRequired}] as InstitutionsState['connections'];
  await openFrame(routerPaths.overview, {
    featureFlags,
    institutions: {...initialState.institutions, connections},
  });
  const tabs =
    Platform.OS === 'web'
      ? within(screen.getByRole('navigation')).getAllByRole('link')
      : screen.getAllByRole('tab');
  expect(tabs.map(labelOf)).toEqual(labels);
});

test('what could not be read is asked for again with each page that opens', async () => {
  const {go, store} = await openFrame(routerPaths.overview);
  const statusOf = (name: OperationName) => getOperationStatus(store.getState(), name);
  for (const type of ['GET_TRANSACTIONS_FAILED', 'GET_VANTAGE_SCORE_FAILED'] as const) store.dispatch({type});
  expect(statusOf('transactions')).toBe(FETCH_STATUS.FAIL);
  await go(routerPaths.insights);
  expect(['transactions', 'getVantageScore', 'card'].map(name => statusOf(name as OperationName))).toEqual([
    FETCH_STATUS.FETCHING,
    FETCH_STATUS.FETCHING,
    FETCH_STATUS.NOT_YET_FETCHED,
  ]);
});

test('a page that throws leaves the bars and the other pages usable', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  const {go, store} = await openFrame(routerPaths.overview, {brokenPath: routerPaths.insights});
  await go(routerPaths.insights);
  expect(screen.getByRole('alert')).toBeTruthy();
  await act(async () => press(tab('perks')));
  expect(store.getState().router.location).toBe(routerPaths.perks);
  titleIs('Perks');
  expect(screen.getByText('page /app/perks')).toBeTruthy();
});

test.each([
  ['limitIncrease', 'Back', 'accounts'],
  ['help', 'Back', 'settings'],
  ['scheduledPayments', 'Back', 'payments'],
  ['addBankAccount', 'Settings', 'settings'],
  ['settings', null, null],
] as const)('the button in the top bar of %s is %s', async (page, name, target) => {
  const {store} = await openFrame(routerPaths[page]);
  if (!target) {
    expect(screen.queryByTestId('BackButton')).toBeNull();
    return;
  }
  await act(async () => press(screen.getByRole(Platform.OS === 'web' ? 'link' : 'button', {name})));
  expect(store.getState().router.location).toBe(routerPaths[target]);
});

test('each page is found again where it was left, except payments', async () => {
  jest.useFakeTimers();
  const {go} = await openFrame(routerPaths.overview);
  const page = Platform.OS === 'web' ? browserPage : phonePage();
  const goTo = async (path: string) => {
    await go(path);
    await act(async () => void jest.runAllTimers());
  };

  await page.scroll(500);
  await goTo(routerPaths.payments);
  expect(page.position()).toBe(0);
  await page.scroll(300);
  await goTo(routerPaths.overview);
  expect(page.position()).toBe(500);
  await goTo(routerPaths.payments);
  expect(page.position()).toBe(0);

  await goTo(routerPaths.overview);
  await act(async () => press(tab('overview')));
  expect(page.position()).toBe(0);
});

/** The elements of the phone's renderer have properties, those of the browser attributes. */
const labelOf = (element: unknown) =>
  Platform.OS === 'web'
    ? (element as Element).getAttribute('aria-label')
    : (element as {props: ViewProps}).props.accessibilityLabel;

interface ScrolledPage {
  position: () => number;
  scroll: (to: number) => Promise<void>;
}

const browserPage: ScrolledPage = {
  position: () => window.scrollY,
  scroll: async to => {
    Object.assign(window, {scrollY: to});
    window.dispatchEvent(new Event('scroll'));
  },
};

function phonePage(): ScrolledPage {
  type Queries = {UNSAFE_getByType: (type: unknown) => {props: ScrollViewProps; instance: ScrollView}};
  const scroller = () => (screen as unknown as Queries).UNSAFE_getByType(ScrollView);
  let position = 0;
  jest.mocked(scroller().instance.scrollTo).mockImplementation(to => {
    position = (to as {y: number}).y;
  });
  return {
    position: () => position,
    scroll: to =>
      act(async () => {
        position = to;
        scroller().props.onScrollEndDrag?.({nativeEvent: {contentOffset: {x: 0, y: to}}} as never);
      }),
  };
}
