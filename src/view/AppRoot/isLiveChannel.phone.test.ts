import {updates} from '#/services/updates';
import {isLiveChannel} from './isLiveChannel';

test.each([
  [null, true],
  ['eas-production', true],
  ['preview', false],
])('a phone build with the channel %s goes to members: %s', (channel, isLive) => {
  updates.channel = channel;
  expect(isLiveChannel()).toBe(isLive);
});
