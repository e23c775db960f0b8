import {render, screen} from '#/testing';
import {Thumbnail} from '.';

test('the initial stands in for a picture that has not come', async () => {
  await render(<Thumbnail imageUrl="https://merchant.example/late.png" title="Netflix" />);
  // Screen readers are given the name beside it, so the phones' renderer counts it as hidden.
  expect(screen.getByText('N', {includeHiddenElements: true} as object)).toBeTruthy();
});
