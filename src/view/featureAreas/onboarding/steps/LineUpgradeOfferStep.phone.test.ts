import {createElement} from 'react';
import {AccessibilityInfo} from 'react-native';
import {Provider} from 'react-redux';
import {createStoreFn} from '#/reducers/store';
import {act, render} from '#/testing';
import {LineUpgradeOfferStep} from './LineUpgradeOfferStep';

jest.mock('#/services/pushNotifications', () => ({pushNotifications: {}}));

test.each([
  ['COMPLETE', 'Woohoo! Your new limit will be $1,450.00'],
  ['TECHNICAL_ISSUES', "You're getting a limit increase!"],
])('phones speak what has become of the offer: %s', async (status, words) => {
  const speak = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions').mockReturnValue();
  const store = createStoreFn();
  await render(createElement(Provider, {store} as never, createElement(LineUpgradeOfferStep)));
  const offer = {originalLimit: 700, status, upgradedLimit: 1450};
  await act(async () => void store.dispatch({type: 'GET_CREDIT_LINE_UPGRADE_SUCCEEDED', payload: {offer}}));
  expect(speak.mock.calls.map(([spoken]) => spoken).join(' ')).toBe(words);
});
