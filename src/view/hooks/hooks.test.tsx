import {Provider} from 'react-redux';
import {createStore} from 'redux';
import type {AppAction} from '#/actions/types';
import {analyticsEvents} from '#/constants/analyticsEvents';
import {initialState} from '#/reducers/root';
import {act, press, render, screen} from '#/testing';
import {Pressable} from '#/view/components/buttons/Pressable';
import {useAutoPayModal} from './useAutoPayModal';
import {usePreserveScrollPosition} from './usePreserveScrollPosition';
import {useStopwatch} from './useStopwatch';

const introduction = (lastInteractionType: string) => ({autopay_intro: {lastInteractionType}});

function AutoPayButton(options: {isAutoPayEnabled: boolean; skipIntro?: boolean}) {
  const {openAutoPayModal} = useAutoPayModal({entryPoint: 'dashboard-ap-status', ...options});
  return <Pressable color="black" onPress={openAutoPayModal} text="AutoPay" />;
}

test.each([
  ['autopayIntro', {isAutoPayEnabled: false}, {}],
  ['autopayIntro', {isAutoPayEnabled: false}, introduction('dismissed')],
  ['autopayEdit', {isAutoPayEnabled: false}, introduction('completed')],
  ['autopayEdit', {isAutoPayEnabled: false, skipIntro: true}, {}],
  ['autopayEdit', {isAutoPayEnabled: true}, {}],
])('the AutoPay button opens %s with %j after %j', async (modalName, options, productInteractions) => {
  const actions: AppAction[] = [];
  const store = createStore((_: unknown, action: AppAction) => {
    actions.push(action);
    return {...initialState, productInteractions};
  });
  await render(
    <Provider store={store}>
      <AutoPayButton {...options} />
    </Provider>,
  );
  press(screen.getByText('AutoPay'));
  expect(actions.at(-1)?.payload).toEqual({
    data: {entryPoint: 'dashboard-ap-status'},
    isDismissible: true,
    modalName,
  });
});

interface WatcherProps<Props, Result> {
  given: Props;
  onResult: (result: Result) => void;
  useIt: (props: Props) => Result;
}

function Watcher<Props, Result>({given, onResult, useIt}: WatcherProps<Props, Result>) {
  onResult(useIt(given));
  return null;
}

/** Calls a view function and hands out what it returned last. */
async function watch<Props, Result>(useIt: (props: Props) => Result, props: Props) {
  const seen: Result[] = [];
  const watcher = (given: Props) => (
    <Watcher given={given} onResult={result => seen.push(result)} useIt={useIt} />
  );
  const {rerender} = await render(watcher(props));
  return {
    last: () => seen.at(-1) as Result,
    update: (next: Props) => act(async () => void (await rerender(watcher(next)))),
  };
}

test('each page has a scroll position of its own, pages without a key have none', async () => {
  const memory = await watch(usePreserveScrollPosition, 'home' as string | null);
  await act(async () => memory.last().setScrollPosition(240));
  for (const [key, position] of [
    ['accounts', 0],
    [null, 0],
    ['home', 240],
  ] as const) {
    await memory.update(key);
    expect(memory.last().scroll.position).toBe(position);
    if (key === null) await act(async () => memory.last().setScrollPosition(90));
  }
});

test('the stopwatch counts parts of a second from the last reset', async () => {
  const record = jest.spyOn(analyticsEvents.LOG_TIME_SPENT, 'record').mockImplementation();
  const clock = jest.spyOn(Date, 'now').mockReturnValue(1_000);
  const stopwatch = await watch(useStopwatch, undefined);
  clock.mockReturnValue(5_000);
  await act(async () => stopwatch.last().resetTimer());
  clock.mockReturnValue(7_500);
  stopwatch.last().trackTimeSpent('submit');
  clock.mockRestore();
  expect(record).toHaveBeenCalledWith({secondsElapsed: 2.5, trigger: 'submit'});
});
