/*
 * Types into the number input and checks which texts its caller hears of.
 */
import {render, screen, type} from '#/testing';
import {NumberInputWithForwardRef} from './NumberInputWithForwardRef';

test('takes digits and drops everything else', async () => {
  const onValueChange = jest.fn();
  await render(<NumberInputWithForwardRef onValueChange={onValueChange} testID="digit" />);
  // No digit is left of 'a', which equals the empty text already shown, so nothing is reported.
  type(screen.getByTestId('digit') as never, 'a');
  expect(onValueChange).not.toHaveBeenCalled();
  type(screen.getByTestId('digit') as never, '7x');
  expect(onValueChange).toHaveBeenCalledWith('7');
});
