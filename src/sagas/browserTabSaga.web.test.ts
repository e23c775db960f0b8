/*
 * Checks that pressing a link opens web addresses only, and does so before the dispatch returns.
 */
import {createStoreFn} from '#/reducers/store';

test('a web page opens in the same turn as the press, without a hold on ours', async () => {
  // With noopener a browser returns null too.
  const open = jest.spyOn(window, 'open').mockReturnValue(null);
  const store = createStoreFn();
  const press = (payload?: string) => store.dispatch({type: 'OPEN_BROWSER_TAB', payload});
  press();
  press('javascript:alert(1)');
  press('https://tovra.example/fees');
  // A browser blocks what opens later, so nothing may be awaited before.
  expect(open.mock.calls).toEqual([['https://tovra.example/fees', '_blank', 'noopener,noreferrer']]);
  // Lets the first opening finish, after which another press must open its own page.
  await Promise.resolve();
  press('https://tovra.example/terms');
  expect(open).toHaveBeenCalledTimes(2);
});
