/*
 * Works the select as a member would, through its drawer and its cross, and checks what it then
 * shows and reports. The callbacks write to one shared list in the order they run, so comparing
 * that list checks their order along with their values. It is emptied before each test.
 */
import {useState} from 'react';
import {act, press, render, screen, within} from '#/testing';
import {Select, type SelectProps} from './Select';

const options = [
  {label: 'Employed', value: 'employed'},
  {label: 'Retired', value: 'retired'},
  {label: 'Select an option', value: ''},
];

const calls: unknown[] = [];
beforeEach(() => {
  calls.length = 0;
});

/**
 * The given properties come last, so a test can replace a recorder, as `BoundStatus` does with
 * `field`.
 */
const Status = (props: SelectProps) => (
  <Select
    field={{onChange: value => calls.push(['field', value])}}
    onChange={value => calls.push(['change', value])}
    onClose={() => calls.push('close')}
    options={options}
    testID="status"
    {...props}
  />
);

/** As in a form: the default follows the choice. */
function BoundStatus() {
  const [value, setValue] = useState('employed');
  return <Status defaultValue={value} field={{onChange: setValue}} />;
}

const shown = () => screen.getByTestId('status');
const pressOn = (element: unknown) => act(async () => press(element as never));
const open = () => pressOn(shown());
/**
 * The control may show the same label as a row of the drawer, so the last match is taken.
 */
const choose = (label: string) => pressOn(screen.getAllByText(label).at(-1));
const done = () => pressOn(screen.getByTestId('drawer-done'));
/**
 * Looks inside the control alone, since the drawer may hold the same label.
 */
const isShown = (label: string) => within(shown() as never).queryByText(label) !== null;

test('"Done" reports the option under the band, "Cancel" nothing', async () => {
  await render(<Status defaultValue="employed" />);
  await open();
  await choose('Retired');
  await pressOn(screen.getByTestId('drawer-cancel'));
  expect(calls).toEqual(['close']);
  await open();
  await done();
  // The second opening starts from 'employed' again, so the cancelled 'Retired' has left no trace.
  // `slice` cuts off the `close` of the first round.
  expect(calls.slice(1)).toEqual([['change', 'employed'], ['field', 'employed'], 'close']);
});

test('the cross takes the choice back without opening the list', async () => {
  await render(<Status defaultValue="employed" />);
  await open();
  await choose('Retired');
  await done();
  // Drops the calls made by the choice itself, so that only those of the cross are compared.
  calls.length = 0;
  await pressOn(screen.getByLabelText('Reset'));
  expect(calls).toEqual([['change', 'employed'], ['field', 'employed'], 'close']);
  expect(screen.queryByLabelText('Reset')).toBeNull();
});

test('a choice in a form is the new default, so there is nothing to take back', async () => {
  await render(<BoundStatus />);
  await open();
  await choose('Retired');
  await done();
  expect(isShown('Retired')).toBe(true);
  expect(screen.queryByLabelText('Reset')).toBeNull();
});

test('a late default fills an empty row, and an empty choice stays against it', async () => {
  const view = await render(<Status />);
  await act(async () => view.rerender(<Status defaultValue="retired" />));
  expect(isShown('Retired')).toBe(true);
  // The row is filled by now, so this second default must not replace 'Retired'.
  await act(async () => view.rerender(<Status defaultValue="employed" />));
  expect(isShown('Retired')).toBe(true);
  await open();
  await choose('Select an option');
  await done();
  // The empty value counts as a choice: it is reported like the others, and since it differs from
  // the default 'employed', the cross is there to take it back.
  expect(calls).toContainEqual(['change', '']);
  expect(screen.queryByLabelText('Reset')).toBeTruthy();
});
