import {act, fireEvent, render, screen} from '@testing-library/react';
import {createElement, useState} from 'react';
import {Pressable} from '#/view/components/buttons/Pressable';

const pressed: string[] = [];

/** Two notices, each with a button of its own, and then one button that leads through an introduction. */
const buttons = [
  ['first', 'Not now'],
  ['second', 'Not now'],
  ['introduction', 'Next'],
  ['introduction', 'Next'],
  ['introduction', 'Get started'],
] as const;

function Page() {
  const [index, setIndex] = useState(0);
  const [key, text] = buttons[index] ?? ['end', 'The end'];
  const onPress = () => {
    pressed.push(text);
    setIndex(index + 1);
  };
  return createElement(Pressable, {color: 'black', key, onPress, text});
}

/** The application may hear of a tap long after the finger: it was busy with what the one before has brought. */
const tap = (timeStamp: number, y = 340) =>
  act(async () => tell(screen.getByRole('button'), 'click', timeStamp, y));

/** Answers whether the browser then does what it does by itself. */
function tell(element: Element, type: string, timeStamp: number, y = 340) {
  const event = new MouseEvent(type, {bubbles: true, cancelable: true, detail: 1});
  Object.defineProperties(event, {pageX: {value: 200}, pageY: {value: y}, timeStamp: {value: timeStamp}});
  return fireEvent(element, event);
}

test('what comes up under a finger takes no second half of a double tap', async () => {
  render(createElement(Page));
  await tap(1000, 300);
  await tap(1200);
  expect(pressed).toEqual(['Not now', 'Not now']);
  await tap(1600);
  expect(pressed).toHaveLength(2);
  for (const time of [1800, 2000]) await tap(time);
  expect(pressed.slice(2)).toEqual(['Next', 'Next']);
  // Nor does it take the focus from a field.
  expect(tell(document.body, 'mousedown', 2200)).toBe(false);
  await tap(2200);
  expect(pressed).toHaveLength(4);
  expect(tell(document.body, 'mousedown', 2600)).toBe(true);
  await tap(2600);
  expect(pressed[4]).toBe('Get started');
});
