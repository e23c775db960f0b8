/*
 * Checks in a browser-like DOM how a sheet takes the focus, keeps it, names itself and gives the
 * focus back. `click` and `pressKey` imitate the member, and `focused` tells by name where the
 * focus stands. The tests build on `Page` with two stacked sheets, on `Fees` with a single one, or
 * on a bare `ModalWrapper`.
 */
import {act, fireEvent, render, screen, waitFor} from '@testing-library/react';
import {createElement, lazy, useState} from 'react';
import {Pressable} from '#/view/components/buttons/Pressable';
import {BareTextInput} from '#/view/components/fields/BareTextInput';
import {PortalProvider} from '../Portal';
import {Modal} from './Modal';
import {ModalWrapper} from './ModalWrapper';

const button = (text: string, onClick?: () => void) =>
  createElement('button', {onClick, type: 'button'}, text);

/** Two sheets; the second opens from the first. */
function Page() {
  // The number of sheets that stand: at 2 both are visible, and closing the second sets 1, which
  // leaves the first.
  const [open, setOpen] = useState(0);
  const sheet = (level: number, ...content: unknown[]) =>
    createElement(
      Modal,
      {closeModal: () => setOpen(level - 1), modalName: `${level}`, visible: open >= level},
      createElement('h2', null, `Sheet ${level}`),
      ...(content as []),
    );
  return createElement(
    PortalProvider,
    null,
    button('Open', () => setOpen(1)),
    sheet(
      1,
      button('More', () => setOpen(2)),
      button('Last'),
    ),
    sheet(2),
  );
}

function Fees() {
  const [isOpen, setOpen] = useState(false);
  return createElement(
    'div',
    null,
    createElement(Pressable, {color: 'black', onPress: () => setOpen(true), text: 'Fees'}),
    createElement(Modal, {closeModal: () => setOpen(false), modalName: 'fees', visible: isOpen}),
  );
}

const click = (name: string) =>
  act(async () => {
    const control = screen.getByRole('button', {name});
    // A fired click moves no focus by itself, unlike a real one in most browsers, so it is given
    // first.
    control.focus();
    fireEvent.click(control);
  });
const pressKey = (key: string) =>
  act(async () => {
    // Fired where the focus is, as a real key would be, so it passes the document's capturing
    // listener on its way down.
    fireEvent.keyDown(document.activeElement ?? document.body, {key});
  });
/**
 * A focused sheet answers with its label, which is taken from its heading; a plain button has none
 * and answers with its text.
 */
const focused = () =>
  document.activeElement?.getAttribute('aria-label') ?? document.activeElement?.textContent;

test('the focus moves into each sheet and returns, Escape closes the one on top', async () => {
  render(createElement(Page));
  await click('Open');
  expect(focused()).toBe('Sheet 1');
  expect(document.documentElement.style.overflow).toBe('hidden');
  await click('More');
  expect(focused()).toBe('Sheet 2');

  await pressKey('Escape');
  expect(focused()).toBe('More');
  await pressKey('Escape');
  expect(focused()).toBe('Open');
  expect(document.documentElement.style.overflow).toBe('');
});

test('the focus returns to a pressed button in browsers that give it none', async () => {
  render(createElement(Fees));
  // No `focus()` here: the body keeps the focus, so the way back must come from the control
  // pressed last.
  await act(async () => fireEvent.click(screen.getByText('Fees'), {clientX: 9, clientY: 9}));
  await pressKey('Escape');
  expect(focused()).toBe('Fees');
});

// With only "Open" gone, the control before it still stands, and the one that now follows it is
// "Next row". With "Previous row" gone too, no place is left to find, and the focus goes to the
// main area.
test.each([
  [['Open'], 'Next row'],
  [['Open', 'Previous row'], 'Payments'],
])('without %j the focus returns to %s', async (gone, goal) => {
  // The negative `tabIndex` lets the area take the focus from code without being a stop of the Tab
  // key.
  const page = {'aria-label': 'Payments', role: 'main', tabIndex: -1};
  render(createElement('div', page, button('Previous row'), createElement(Page), button('Next row')));
  await click('Open');
  for (const name of gone) screen.getByRole('button', {name}).remove();
  await pressKey('Escape');
  expect(focused()).toBe(goal);
});

test('a sheet takes the name of the step that it shows', async () => {
  render(createElement(Page));
  await click('Open');
  screen.getByRole('heading', {name: 'Sheet 1'}).textContent = 'Confirm';
  // The observer hears of the new text only after the change, so the name has to be awaited.
  expect(await screen.findByRole('dialog', {name: 'Confirm'})).toBeTruthy();
});

test('a sheet has a name while its content is still being fetched', async () => {
  const Late = lazy(() => new Promise<never>(() => {}));
  render(createElement(ModalWrapper, null, createElement(Late)));
  expect(screen.getByRole('dialog', {name: 'Loading'})).toBeTruthy();
});

test('the focus stays in the sheet when its step goes with the focused button', async () => {
  render(createElement(Page));
  await click('Open');
  const next = screen.getByRole('button', {name: 'Last'});
  next.focus();
  // Removing the focused button drops the focus to the body. The sheet takes it back in a timer,
  // hence the wait below.
  await act(async () => next.remove());
  await waitFor(() => expect(focused()).toBe('Sheet 1'));
});

test('the Tab key goes round within the sheet', async () => {
  render(createElement(Page));
  await click('Open');
  screen.getByRole('button', {name: 'Last'}).focus();
  // The test DOM does not move the focus on Tab, so a move seen here comes from the sheet's own
  // wrapping.
  await pressKey('Tab');
  expect(focused()).toBe('More');
  // From the body every control of the sheet lies ahead, but the body is not within the sheet, so
  // Tab must still go to the first control.
  (document.activeElement as HTMLElement).blur();
  await pressKey('Tab');
  expect(focused()).toBe('More');
  // Arrow keys may have led to a choice that the Tab key itself doesn't stop at.
  const last = screen.getByRole('button', {name: 'Last'});
  // Now "Last" is no Tab stop but keeps its position in the document. No stop follows it, so Tab
  // starts anew at "More".
  last.tabIndex = -1;
  last.focus();
  await pressKey('Tab');
  expect(focused()).toBe('More');
});

test('a text field with the focus keeps neither key from the sheet', async () => {
  const closeModal = jest.fn();
  const content = [button('First'), createElement(BareTextInput, {autoFocus: true, placeholder: 'Code'})];
  render(createElement(ModalWrapper, {closeModal}, ...content));
  // The field took the focus before the sheet's effect ran, and the sheet must not pull it away.
  expect(document.activeElement).toBe(screen.getByPlaceholderText('Code'));
  await pressKey('Tab');
  expect(focused()).toBe('First');
  screen.getByPlaceholderText('Code').focus();
  await pressKey('Escape');
  expect(closeModal).toHaveBeenCalledTimes(1);
});
