import {analyticsEvents} from '#/constants/analyticsEvents';
import {press, render, screen} from '#/testing';
import {Toggle} from '#/view/components/fields/Toggle';
import {PressableIcon} from '../PressableIcon';
import {Pressable} from '.';

const tracking = {location: 'settings', trigger: 'save'};
const calls: unknown[] = [];
const onPress = () => calls.push('press');

beforeEach(() => {
  calls.length = 0;
  jest.spyOn(analyticsEvents.ON_PRESS, 'record').mockImplementation(properties => calls.push(properties));
});

test.each([
  [
    'the button',
    'button',
    <Pressable color="black" key="a" onPress={onPress} text="Save" tracking={tracking} />,
  ],
  [
    'the round icon',
    'button',
    <PressableIcon iconName="ic_x" key="b" onPress={onPress} tracking={tracking} />,
  ],
  ['the switch', 'switch', <Toggle active key="c" onPress={onPress} tracking={tracking} />],
])('%s records the press before it acts', async (_, role, control) => {
  await render(control);
  press(screen.getByRole(role as 'button'));
  expect(calls).toEqual([tracking, 'press']);
});

test('a press without a record only acts', async () => {
  await render(<Pressable color="white" onPress={onPress} text="Save" />);
  press(screen.getByText('Save'));
  expect(calls).toEqual(['press']);
});

test.each([
  [
    'button',
    <Pressable
      color="black"
      disabled
      key="a"
      onPress={onPress}
      testID="it"
      text="Save"
      tracking={tracking}
    />,
  ],
  [
    'round icon',
    <PressableIcon disabled iconName="ic_x" key="b" onPress={onPress} testID="it" tracking={tracking} />,
  ],
  ['icon that has nothing to do', <PressableIcon iconName="ic_x" key="c" testID="it" tracking={tracking} />],
])('a disabled or idle %s neither records nor acts', async (_, control) => {
  await render(control);
  press(screen.getByTestId('it'));
  expect(calls).toEqual([]);
});
