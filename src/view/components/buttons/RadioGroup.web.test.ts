import {act, fireEvent, render, screen} from '@testing-library/react';
import {createElement, useState} from 'react';
import {RadioGroup} from './RadioGroup';
import {Touchable} from './Touchable';

/** Two weeks of days, of which the second day can't be chosen. */
function Days() {
  const [chosen, choose] = useState(0);
  const dayOf = (day: number) =>
    createElement(Touchable, {
      accessibilityLabel: `${day}`,
      accessibilityState: {checked: day === chosen},
      disabled: day === 2,
      key: day,
      onPress: () => choose(day),
      role: 'radio',
    });
  return createElement(RadioGroup, {columns: 7}, ...Array.from({length: 14}, (_, index) => dayOf(index + 1)));
}

test('the arrow keys choose, and the Tab key finds only what is chosen', async () => {
  render(createElement(Days));
  const tabStops = () =>
    screen
      .getAllByRole('radio')
      .filter(({tabIndex}) => tabIndex === 0)
      .map(radio => radio.getAttribute('aria-label'));
  expect(tabStops()).toEqual(['1']);
  await act(async () => screen.getByRole('radio', {name: '1'}).focus());
  for (const [key, day] of [
    ['ArrowRight', '3'],
    ['ArrowDown', '10'],
    ['ArrowLeft', '9'],
    ['ArrowUp', '9'],
    ['ArrowLeft', '8'],
    ['ArrowUp', '1'],
    ['ArrowLeft', '1'],
  ] as const) {
    await act(async () => void fireEvent.keyDown(document.activeElement!, {key}));
    expect(document.activeElement).toBe(screen.getByRole('radio', {checked: true, name: day}));
    expect(tabStops()).toEqual([day]);
  }
});
