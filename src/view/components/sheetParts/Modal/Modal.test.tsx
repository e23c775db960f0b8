/*
 * Drives `Modal` through a small page by pressing texts, and looks at what is drawn and which
 * analytics events are recorded. One page serves the tests of opening, stacking and swapping;
 * `Owner` exposes `useModal` alone, and the last tests give a sheet content that throws or never
 * arrives.
 */
import {lazy, useState} from 'react';
import {analyticsEvents} from '#/constants/analyticsEvents';
import {act, press, render, screen, type} from '#/testing';
import {Pressable} from '#/view/components/buttons/Pressable';
import {BareTextInput} from '#/view/components/fields/BareTextInput';
import {useModal} from '#/view/hooks/useModal';
import {PortalProvider} from '../Portal';
import {Modal} from './Modal';

const events: unknown[] = [];

beforeEach(() => {
  // Emptied in place, since the spies push into this same array.
  events.length = 0;
  for (const name of ['MODAL_VIEWED', 'MODAL_CLOSED'] as const) {
    jest.spyOn(analyticsEvents[name], 'record').mockImplementation(data => events.push([name, data]));
  }
});

/** A page with two sheets, which can stand above one another or take each other's place. */
function Page() {
  const details = useModal();
  const help = useModal();
  const [note, setNote] = useState('');
  // Both changes fall into one press, so one sheet goes and the other comes in the same update.
  const swap = () => {
    details.hideModal();
    help.showModal();
  };
  return (
    <PortalProvider>
      <Pressable color="black" onPress={details.showModal} text="Show details" />
      <Modal
        closeModal={details.hideModal}
        modalName="details"
        trackingData={{location: 'page'}}
        visible={details.visible}
      >
        <BareTextInput onValueChange={setNote} placeholder="Note" value={note} />
        <Pressable color="black" onPress={help.showModal} text="Show help" />
        <Pressable color="black" onPress={swap} text="Help instead" />
      </Modal>
      <Modal modalName="help" visible={help.visible}>
        <Pressable color="black" onPress={help.hideModal} text="Understood" />
      </Modal>
    </PortalProvider>
  );
}

/**
 * `Modal` draws its content only after an effect has followed `visible`; the awaited `act` lets
 * that effect and the second drawing finish.
 */
const pressText = (text: string) => act(async () => press(screen.getByText(text)));
/**
 * Each open sheet has such an area. The last in the tree belongs to the sheet on top, the one that
 * a real tap would reach.
 */
const pressOutside = () => act(async () => press(screen.getAllByTestId('modal-outside').at(-1) as never));

test('a sheet tells when it opens and closes, and holds its content only in between', async () => {
  await render(<Page />);
  expect(screen.queryByPlaceholderText('Note')).toBeNull();
  await pressText('Show details');
  expect(screen.queryByPlaceholderText('Note')).toBeTruthy();
  await pressOutside();
  expect(screen.queryByPlaceholderText('Note')).toBeNull();
  const properties = {location: 'page', name: 'details'};
  // The name and the tracking data are merged into one object, alike for both events. The exact
  // list also shows that the first drawing, with the sheet closed, records nothing.
  expect(events).toEqual([
    ['MODAL_VIEWED', properties],
    ['MODAL_CLOSED', properties],
  ]);
});

test('sheets stand above one another, and each closes by itself', async () => {
  await render(<Page />);
  await pressText('Show details');
  await pressText('Show help');
  // The help sheet is on top and has no `closeModal`, so this tap must close neither it nor the
  // details below.
  await pressOutside();
  expect(screen.queryByText('Understood')).toBeTruthy();
  await pressText('Understood');
  expect(screen.queryByText('Understood')).toBeNull();
  expect(screen.queryByText('Show help')).toBeTruthy();
});

test('a sheet that closes leaves the one alone that opens in the same press', async () => {
  await render(<Page />);
  await pressText('Show details');
  await pressText('Help instead');
  expect(screen.queryByText('Show help')).toBeNull();
  expect(screen.queryByText('Understood')).toBeTruthy();
});

type Sheet = ReturnType<typeof useModal>;

/**
 * Hands out the result of each drawing, so that a test can keep a function from an earlier one.
 */
function Owner({onDraw}: {onDraw: (sheet: Sheet) => void}) {
  onDraw(useModal());
  return null;
}

test('a sheet that is opened again stays when a request of the one before ends', async () => {
  const drawn: Sheet[] = [];
  await render(<Owner onDraw={sheet => drawn.push(sheet)} />);
  const current = () => drawn.at(-1)!;
  await act(async () => current().showModal());
  // Kept from the first opening. It is called once to close that one and again after the second
  // opening, where it must do nothing; only the `hideModal` drawn last may close the second.
  const closeFirst = current().hideModal;
  await act(async () => closeFirst());
  await act(async () => current().showModal());
  await act(async () => closeFirst());
  expect(current().visible).toBe(true);
  await act(async () => current().hideModal());
  expect(current().visible).toBe(false);
});

test('an input stays the same while its text is kept outside the sheet', async () => {
  await render(<Page />);
  await pressText('Show details');
  const input = screen.getByPlaceholderText('Note');
  // Each letter changes the state of the page and redraws the sheet's content through the portal.
  // If the input were mounted anew on the way, the comparison below would find another instance,
  // and a member would lose the focus while typing.
  for (const text of ['a', 'ab']) await act(async () => type(input as never, text));
  expect(screen.getByPlaceholderText('Note')).toBe(input);
  expect(screen.queryByDisplayValue('ab')).toBeTruthy();
});

test('a sheet whose content fails can still be closed', async () => {
  // React logs errors that a boundary catches, which would fill the output of the test.
  jest.spyOn(console, 'error').mockImplementation();
  const closeModal = jest.fn();
  await render(
    <Modal closeModal={closeModal} modalName="broken" visible>
      <Broken />
    </Modal>,
  );
  // This button comes from the fallback of the error boundary, which draws it because `closeModal`
  // is given.
  await pressText('Close');
  expect(closeModal).toHaveBeenCalledTimes(1);
});

test('a sheet whose content is still being fetched dims the page at once, and can be left', async () => {
  const closeModal = jest.fn();
  // A promise that never settles keeps the sheet at its fallback. The area beside the sheet lies
  // outside that `Suspense`, so it can be pressed meanwhile.
  const Late = lazy(() => new Promise<never>(() => {}));
  await render(
    <Modal closeModal={closeModal} modalName="late" visible>
      <Late />
    </Modal>,
  );
  expect(screen.getAllByLabelText('Loading')).toBeTruthy();
  await pressOutside();
  expect(closeModal).toHaveBeenCalledTimes(1);
});

const Broken = () => {
  throw new Error('no data');
};
