import {render, screen} from '#/testing';
import {Text} from '#/view/components/text/Text';
import {Else} from './Else';
import {If} from './If';
import {Then} from './Then';
import {Unless} from './Unless';
import {When} from './When';

test.each([
  ['0', true],
  ['false', true],
  [[], true],
  [0, false],
  [Number.NaN, false],
  ['', false],
  [null, false],
])('the condition %p counts as %p everywhere', async (condition, isTrue) => {
  await render(
    <>
      <If condition={condition}>
        <Else>
          <Text>else</Text>
        </Else>
        <Then>
          <Text>then</Text>
        </Then>
        <Then>
          <Text>second then</Text>
        </Then>
      </If>
      <When condition={condition}>
        <Text>when</Text>
      </When>
      <Unless condition={condition}>
        <Text>unless</Text>
      </Unless>
    </>,
  );
  const shown = ['then', 'when', 'second then', 'else', 'unless'].filter(text => screen.queryByText(text));
  expect(shown).toEqual(isTrue ? ['then', 'when'] : ['else', 'unless']);
});

test('a missing branch and a count of 0 show nothing', async () => {
  await render(
    <>
      <If condition={false}>
        <Then>
          <Text>then</Text>
        </Then>
      </If>
      <When condition>{0}</When>
    </>,
  );
  expect(screen.queryByText(/then|0/)).toBeNull();
});
