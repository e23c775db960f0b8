/*
 * Takes the introduction from hidden through both of its steps to closed, and checks the reports
 * sent on the way. A table then checks the size of its content for small, wide and tall windows.
 */
import {SafeAreaProvider} from 'react-native-safe-area-context';
import {analyticsEvents} from '#/constants/analyticsEvents';
import {act, press, render, screen} from '#/testing';
import {readSheet} from '#/testing/readSheet';
import {FeatureOnboarding} from './FeatureOnboarding';
import {getContentSize} from './getContentSize';

/**
 * Shared by all tests here, so it is emptied before each one.
 */
const events: unknown[] = [];
beforeEach(() => {
  events.length = 0;
  // Both kinds of event go into one list, reduced to their trigger, so their order can be
  // compared.
  for (const name of ['FEATURE_INTERACTION', 'ON_PRESS'] as const) {
    jest
      .spyOn(analyticsEvents[name], 'record')
      .mockImplementation(data => events.push((data as {trigger: string}).trigger));
  }
});

const steps = ['Welcome', 'Pay on time'].map(title => ({description: '', disclaimer: '', image: '', title}));
/**
 * Known measurements from the start, as no device reports any in a test.
 */
const insets = {
  frame: {height: 844, width: 390, x: 0, y: 0},
  insets: {bottom: 0, left: 0, right: 0, top: 0},
};

test('the button leads through the steps, and the last one ends the introduction', async () => {
  const onFinish = jest.fn();
  const introduction = (visible: boolean) => (
    <SafeAreaProvider initialMetrics={insets}>
      <FeatureOnboarding
        onFinish={onFinish}
        steps={steps}
        tracking={{feature: 'zent', location: 'zent'}}
        visible={visible}
      />
    </SafeAreaProvider>
  );
  const view = await render(introduction(false));
  expect(screen.queryByText('Next')).toBeNull();
  await act(async () => view.rerender(introduction(true)));
  await act(async () => press(screen.getByText('Next')));
  expect(onFinish).not.toHaveBeenCalled();
  await readSheet();
  await act(async () => press(screen.getByText('Get started')));
  expect(onFinish).toHaveBeenCalledTimes(1);
  // onFinish hides nothing by itself; the caller does, and only then is 'closed' reported.
  await act(async () => view.rerender(introduction(false)));
  expect(events).toEqual(['viewed', 'zent_onboarding_step_1', 'zent_onboarding_step_2', 'closed']);
});

// 1024 × 500 is narrowed to 440 and raised to 550; 896 is cut to 800.
test.each([
  [375, 667, 375, 667],
  [1024, 500, 440, 550],
  [414, 896, 414, 800],
])('a window of %d × %d gives it %d × %d', (width, height, ...expected) => {
  const size = getContentSize({height, width});
  expect([size.width, size.height]).toEqual(expected);
});
