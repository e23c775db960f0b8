/*
 * Checks that loading the module cleans the page's address yet keeps the token for the start.
 */
import {history} from '../history';

test('tokens leave the page’s address, and the start still gets them', async () => {
  window.history.replaceState(null, '', '/confirm?token=secret&persona=201#top');
  const entries = window.history.length;
  // Imported only now, because the module reads the address while it loads.
  const {readOpeningAddress} = await import('.');

  expect(window.location.href).toBe('http://localhost/confirm?persona=201#top');
  expect(window.history).toHaveLength(entries);
  expect(history.location).toEqual({pathname: '/confirm', search: '?persona=201'});
  expect(await readOpeningAddress()).toEqual({
    pathname: '/confirm',
    searchParams: {persona: '201', token: 'secret'},
  });
});
