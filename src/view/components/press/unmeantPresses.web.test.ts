import {act, fireEvent, render, screen} from '@testing-library/react';
import {createElement, useState} from 'react';
import {Pressable} from '#/view/components/buttons/Pressable';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const pressed: string[] = [];

/** Each notice gives way to the next, and the last button stays. */
function Page() {
  const [index, setIndex] = useState(0);
  const text = ['First notice', 'Second notice', 'Next month'][Math.min(index, 2)]!;
  const onPress = () => {
    pressed.push(text);
    setIndex(index + 1);
  };
  return createElement(Pressable, {color: 'black', key: text, onPress, text});
}

const tap = ({pressMs = 0, y}: {pressMs?: number; y: number}) =>
  act(async () => {
    const tell = (type: string) => {
      const event = new MouseEvent(type, {bubbles: true, buttons: 1, cancelable: true, detail: 1});
      fireEvent(screen.getByRole('button'), Object.assign(event, {pageX: 200, pageY: y}));
    };
    tell('mousedown');
    jest.advanceTimersByTime(pressMs);
    tell('mouseup');
    tell('click');
  });

test('what comes up under a finger takes no press that begins within half a second', async () => {
  render(createElement(Page));
  await tap({y: 300});
  await tap({y: 340});
  expect(pressed).toEqual(['First notice', 'Second notice']);
  jest.advanceTimersByTime(400);
  await tap({pressMs: 200, y: 340});
  expect(pressed).toHaveLength(2);
  for (const _ of 'ab') await tap({y: 340});
  expect(pressed.slice(2)).toEqual(['Next month', 'Next month']);
});
