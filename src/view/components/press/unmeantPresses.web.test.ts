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
  act(async () => {
    const click = new MouseEvent('click', {bubbles: true, cancelable: true, detail: 1});
    Object.defineProperties(click, {pageX: {value: 200}, pageY: {value: y}, timeStamp: {value: timeStamp}});
    fireEvent(screen.getByRole('button'), click);
  });

test('what comes up under a finger takes no second half of a double tap', async () => {
  render(createElement(Page));
  await tap(1000, 300);
  await tap(1200);
  expect(pressed).toEqual(['Not now', 'Not now']);
  await tap(1600);
  expect(pressed).toHaveLength(2);
  for (const time of [1800, 2000]) await tap(time);
  expect(pressed.slice(2)).toEqual(['Next', 'Next']);
  await tap(2200);
  expect(pressed).toHaveLength(4);
  await tap(2600);
  expect(pressed[4]).toBe('Get started');
});
