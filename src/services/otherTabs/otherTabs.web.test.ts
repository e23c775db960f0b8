import {followOtherTabs} from '.';

const tokenOf = (uuid: string) => `header.${btoa(JSON.stringify({uuid}))}.signature`;

test.each([
  ['another member signed in', 'authToken', tokenOf('ada'), tokenOf('ben'), 1],
  ['the member signed out', 'authToken', tokenOf('ada'), null, 1],
  ['the member got a new token', 'authToken', tokenOf('ada'), `${tokenOf('ada')}2`, 0],
  ['somebody signed in while nobody was here', 'authToken', null, tokenOf('ben'), 0],
  ['something else was stored', 'deviceUuid', tokenOf('ada'), null, 0],
])('when in another tab %s', (_, key, oldValue, newValue, restarts) => {
  const restart = jest.fn();
  followOtherTabs(restart);
  dispatchEvent(new StorageEvent('storage', {key, oldValue, newValue}));
  expect(restart).toHaveBeenCalledTimes(restarts);
});
