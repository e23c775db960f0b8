/*
 * Checks how long the place of a press stays covered after what was pressed has gone. `Page` and
 * `Question` put `PressCover` beside real controls, and the helpers press at a fixed point, move
 * the clock and look the cover up by its test ID. The last press is kept in a module variable, so
 * it outlives a single test.
 */
import {act, fireEvent, render, screen} from '@testing-library/react';
import {createElement, useState} from 'react';
import {Modal} from './Modal';
import {PortalOutlet, PortalProvider} from './Portal';
import {Pressable} from './Pressable';
import {coverLastPress, PressCover} from './PressCover';

// The fake clock moves `Date.now` as well as the timers; the age of a press is measured by it.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/** A notice above a button that stays. */
function Page() {
  const [isShown, setShown] = useState(true);
  const dismiss = () => setShown(false);
  return createElement(
    'div',
    null,
    isShown && createElement(Pressable, {color: 'black', onPress: dismiss, text: 'Dismiss'}),
    createElement(Pressable, {color: 'black', text: 'Next month'}),
    createElement(PressCover),
  );
}

/**
 * The place is needed: a press without coordinates, like one by key, is not remembered and leaves
 * nothing to cover.
 */
const press = (name: string) =>
  act(async () => fireEvent.click(screen.getByRole('button', {name}), {clientX: 200, clientY: 300}));
const letPass = (ms: number) => act(async () => jest.advanceTimersByTime(ms));
const cover = () => screen.queryByTestId('press-cover');

test('where a pressed control was, nothing can be pressed for a second', async () => {
  render(createElement(Page));
  await press('Next month');
  expect(cover()).toBeNull();
  await press('Dismiss');
  // The cover reaches 24 pixels to each side of the press: 200 - 24 = 176 and 300 - 24 = 276.
  expect(cover()?.style).toMatchObject({left: '176px', top: '276px'});

  await letPass(900);
  // Pressing the cover starts its 1000 ms anew: it is still there 1800 ms after the first press,
  // and gone 1100 ms after this one.
  await act(async () => fireEvent.mouseDown(cover()!, {buttons: 1}));
  await letPass(900);
  expect(cover()).toBeTruthy();
  await letPass(200);
  expect(cover()).toBeNull();
});

test('what is there to be pressed several times in a row can soon be pressed again', async () => {
  render(createElement(Page));
  await press('Next month');
  // Naming the very control that was pressed last makes the cover brief, 500 ms in place of 1000.
  await act(async () => coverLastPress(screen.getByRole('button', {name: 'Next month'})));
  await letPass(400);
  expect(cover()).toBeTruthy();
  await letPass(100);
  expect(cover()).toBeNull();
});

/** A sheet that waits for an answer in place of its button, and then goes. */
function Question({answerMs}: {answerMs: number}) {
  const [state, setState] = useState<'asked' | 'waiting' | 'answered'>('asked');
  const onPress = () => {
    setState('waiting');
    setTimeout(() => setState('answered'), answerMs);
  };
  return createElement(
    PortalProvider,
    null,
    createElement(
      Modal,
      {modalName: 'question', visible: state !== 'answered'},
      state === 'asked' && createElement(Pressable, {color: 'black', onPress, text: 'Cancel payment'}),
    ),
    createElement(PortalOutlet),
    createElement(PressCover),
  );
}

// An answer after 400 ms falls within the 1000 ms in which a press counts as recent; after 5000 ms
// the press is too old to be covered again.
test.each([
  [400, true],
  [5000, false],
])(
  'a sheet that goes %i ms after a press keeps the second tap off the page: %s',
  async (answerMs, isCovered) => {
    render(createElement(Question, {answerMs}));
    await press('Cancel payment');
    await letPass(answerMs);
    expect(screen.queryByRole('dialog')).toBeNull();
    await letPass(300);
    expect(cover() !== null).toBe(isCovered);
  },
);
