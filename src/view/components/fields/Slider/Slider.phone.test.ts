/*
 * Drives the slider through touch, layout and accessibility events and checks the amount it shows
 * and what it reports. Analytics and callbacks write to one shared log, so the tests can check
 * their order as well as their values; changes of the scroll lock go to a second list. One harness
 * hands each new value back, as a normal caller does, and another ignores it. A layout event has
 * to come before touches, as the slider learns its width from it.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {createElement, useState} from 'react';
import {analyticsEvents} from '#/constants/analyticsEvents';
import {ScrollLockContext} from '#/view/components/layout/ScrollLockContext';
import {hapticTick} from '#/view/components/press/hapticTick';
import {Slider} from './Slider';

// Replaced by a mock so that the ticks can be counted.
jest.mock('#/view/components/press/hapticTick', () => ({hapticTick: jest.fn()}));

const calls: unknown[] = [];
const locks: boolean[] = [];
const scrollLock = {isScrollLocked: false, setScrollLock: (isLocked: boolean) => locks.push(isLocked)};

// The arrays are emptied in place because the callbacks and the lock hold on to these very arrays.
beforeEach(() => {
  calls.length = 0;
  locks.length = 0;
  // Recording is replaced by a line in the log with the event's name and amount; the event's other
  // fields are not checked.
  for (const name of ['ON_PRESS', 'PAYMENT_SLIDER_CHANGE_END'] as const) {
    jest
      .spyOn(analyticsEvents[name], 'record')
      .mockImplementation(data => calls.push([name, (data as {updatedValue: number}).updatedValue]));
  }
});

/** Its track is 1026 px long, so that the way of the thumb has as many pixels as the range has dollars. */
function Amount({start = 200}: {start?: number}) {
  const [value, setValue] = useState(start);
  return createElement(
    ScrollLockContext,
    {value: scrollLock},
    createElement(Slider, {
      maxValue: 1000,
      onChange: setValue,
      onPressIn: pressed => calls.push(['pressed', pressed]),
      // Logs the `value` of the caller's own render, which shows whether the caller had already
      // drawn the last amount when it was told of the end.
      onSlidingComplete: () => calls.push(['complete', value]),
      pivotValues: [500],
      value,
    }),
  );
}

/**
 * Counts how often the caller is drawn, apart from the slider within it.
 */
const drawStubborn = jest.fn();
function Stubborn() {
  drawStubborn();
  return createElement(Slider, {maxValue: 1000, onChange: () => {}, pivotValues: [], value: 200});
}

const slider = () => screen.getByRole('slider');
const shown = () => slider().props['aria-valuenow'];
/**
 * Places a finger at an amount. The track is 26 px longer than the thumb's way, 13 at each end, so
 * 300 dollars lie at 313 px.
 */
const touch = (name: string, dollars: number, pageY = 0) =>
  act(async () =>
    fireEvent(slider(), name, {nativeEvent: {locationX: dollars + 13, pageX: dollars + 13, pageY}}),
  );

async function show(start?: number) {
  const view = await render(createElement(Amount, {start}));
  await act(async () => fireEvent(slider(), 'layout', {nativeEvent: {layout: {width: 1026}}}));
  return view;
}

test('a slide follows the finger, ticks once on a pivot and ends with the amount that the caller holds', async () => {
  await show();
  // The thumb is at 200 and is gripped 10 px to its right. That distance is kept, which is why the
  // move to 310 below gives 300.
  await touch('responderGrant', 210);
  await touch('responderMove', 310);
  expect(shown()).toBe(300);
  expect(locks.at(-1)).toBe(true);
  // With the grip taken off, these moves put the thumb at 470, 480 and 520. It ends on the pivot
  // at 500, and the tick comes on reaching the pivot, not with each move that stays on it.
  for (const dollars of [480, 490, 530]) await touch('responderMove', dollars);
  expect(shown()).toBe(500);
  expect(hapticTick).toHaveBeenCalledTimes(1);
  await touch('responderRelease', 530);
  expect(locks.at(-1)).toBe(false);
  expect(calls).toEqual([
    ['PAYMENT_SLIDER_CHANGE_END', 500],
    ['complete', 500],
  ]);
});

test('a press beside the thumb moves it there; one on the thumb changes nothing', async () => {
  await show();
  // Ten px from the middle of the thumb still counts as on it, so the release has nothing to
  // report.
  await touch('responderGrant', 210);
  await touch('responderRelease', 210);
  expect(calls).toEqual([]);
  await touch('responderGrant', 700);
  await touch('responderRelease', 700);
  expect(shown()).toBe(700);
  expect(calls).toEqual([
    ['ON_PRESS', 700],
    ['pressed', 700],
    ['complete', 700],
  ]);
});

test('scrolling the page from the slider changes nothing', async () => {
  await show();
  await touch('responderGrant', 700);
  // The finger has gone 6 px sideways and 40 down, so the page takes the gesture over and the
  // press at 700 never counts.
  await touch('responderMove', 706, 40);
  await touch('responderTerminate', 706, 40);
  expect(shown()).toBe(200);
  expect(calls).toEqual([]);
});

test('the page is free again when the system takes the slide over, or the slider goes away', async () => {
  const {unmount} = await show();
  await touch('responderGrant', 200);
  await touch('responderMove', 300);
  // Here the finger had already slid sideways, so the takeover ends the slide like a release and
  // keeps the 300.
  await touch('responderTerminate', 300);
  expect(locks.at(-1)).toBe(false);
  expect(calls.at(-1)).toEqual(['complete', 300]);

  await touch('responderGrant', 300);
  await touch('responderMove', 400);
  expect(locks.at(-1)).toBe(true);
  // Removing the slider in the middle of a slide must release the lock, since no end of the touch
  // will reach it any more.
  await act(async () => unmount());
  expect(locks.at(-1)).toBe(false);
});

test('a slide draws nothing but the slider, and a caller that refuses the amount gets its own back', async () => {
  await render(createElement(Stubborn));
  await act(async () => fireEvent(slider(), 'layout', {nativeEvent: {layout: {width: 1026}}}));
  await touch('responderGrant', 200);
  for (const dollars of [300, 400]) await touch('responderMove', dollars);
  // The caller still holds 200; the slider shows its own value until the slide ends, then falls
  // back to the caller's.
  expect(shown()).toBe(400);
  await touch('responderRelease', 400);
  expect(shown()).toBe(200);
  // One drawing in all: the moves changed state inside the slider only.
  expect(drawStubborn).toHaveBeenCalledTimes(1);
});

test('an amount above the range shows at its end and is not reported', async () => {
  // The caller's 5000 is limited for display alone, so the caller is not told of the 1000.
  await show(5000);
  expect(shown()).toBe(1000);
  expect(calls).toEqual([]);
});

test('a screen reader moves it by a tenth, and stops at a pivot on the way', async () => {
  // A tenth of the range is 100. From 450 that would lead to 550, past the pivot, so the first
  // step stops at 500 and the second goes on to 600.
  await show(450);
  const raise = () =>
    act(async () => fireEvent(slider(), 'accessibilityAction', {nativeEvent: {actionName: 'increment'}}));
  await raise();
  expect(shown()).toBe(500);
  await raise();
  expect(shown()).toBe(600);
  expect(calls.at(-1)).toEqual(['complete', 600]);
});
