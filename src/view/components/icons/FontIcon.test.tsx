import {logError} from '#/services/logger';
import {press, render, screen} from '#/testing';
import {PressableIcon} from '#/view/components/buttons/PressableIcon';
import {FontIcon} from './FontIcon';

jest.mock('#/services/logger', () => ({logError: jest.fn()}));

test('a known name draws its glyph', async () => {
  await render(<FontIcon iconName="ic_x" />);
  expect(screen.getByText('\uE826')).toBeTruthy();
  expect(logError).not.toHaveBeenCalled();
});

test.each(['ic_new_from_the_back_end', '', undefined])(
  'the unknown name %p is reported, its button stays',
  async name => {
    const onPress = jest.fn();
    await render(<PressableIcon accessibilityLabel="Open" iconName={name} onPress={onPress} />);
    expect(screen.queryByTestId(PressableIcon.testID)).toBeNull();
    expect(logError).toHaveBeenCalledWith(`FontIcon called with a non-existent iconName: ${name ?? ''}`);
    press(screen.getByRole('button', {name: 'Open'}));
    expect(onPress).toHaveBeenCalledTimes(1);
  },
);
