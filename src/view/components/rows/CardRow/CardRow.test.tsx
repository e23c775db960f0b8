/*
 * Checks three behaviours of card rows: opening and closing, holding content back while loading,
 * and the reading of spacing lists. The first two render a row and look for its texts, while the
 * last calls the style function directly.
 */
import {press, render, screen} from '#/testing';
import {Text} from '#/view/components/text/Text';
import {CardRow} from '.';
import {spacingStyle} from './spacing';

test('an expandable row tells the state before the press and shows its panel in turn', async () => {
  const onIconPress = jest.fn();
  await render(
    <CardRow.Expandable
      expansionPanel={<Text>Panel</Text>}
      label={<Text>Fees</Text>}
      onIconPress={onIconPress}
      startExpanded
    />,
  );
  expect(screen.getByText('Panel')).toBeTruthy();
  press(screen.getByRole('button'));
  expect(screen.queryByText('Panel')).toBeNull();
  press(screen.getByRole('button'));
  expect(screen.getByText('Panel')).toBeTruthy();
  // The row starts open, so the first press reports true and the second false.
  expect(onIconPress.mock.calls).toEqual([[true], [false]]);
});

test('a loading row keeps its content back', async () => {
  await render(<CardRow label={<Text>Balance</Text>} loading value={<Text>$1.00</Text>} />);
  expect(screen.queryByText('Balance')).toBeNull();
  expect(screen.queryByText('$1.00')).toBeNull();
});

test('spacing lists count in units of eight pixels, and leave sides out like a style rule', () => {
  // The left side is missing and takes the right one's value, 1.5 × 8 = 12. The zero stays, since
  // defaults replace only undefined.
  expect(spacingStyle('margin', [3, 1.5, 0])).toEqual({
    marginBottom: 0,
    marginLeft: 12,
    marginRight: 12,
    marginTop: 24,
  });
});
