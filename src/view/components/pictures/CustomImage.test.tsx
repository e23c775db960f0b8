import {Platform} from 'react-native';
import {render, screen} from '#/testing';
import {CustomImage} from './CustomImage';

test('screen readers hear what a picture says, and pass over one that decorates', async () => {
  await render(
    <>
      <CustomImage alt="Tovra" source="mark.png" />
      <CustomImage alt="" source="hand.png" />
    </>,
  );
  const role = Platform.OS === 'web' ? 'img' : 'image';
  expect(screen.getAllByRole(role)).toEqual(screen.getAllByRole(role, {name: 'Tovra'}));
});
