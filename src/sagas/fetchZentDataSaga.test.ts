import {runSaga} from 'redux-saga';
import type {AppAction} from '#/actions/types';
import {fetchZentData} from './fetchZentDataSaga';

test.each([
  {featureFlags: {}, requests: []},
  {
    featureFlags: {zent: true},
    requests: ['GET_ZENT_PAYMENT_STREAK', 'GET_VANTAGE_SCORE', 'GET_ZENT_LINE_INCREASE_OFFER'],
  },
])('with the flags $featureFlags it requests $requests', ({featureFlags, requests}) => {
  const sent: AppAction[] = [];
  runSaga(
    {
      dispatch: (action: AppAction) => sent.push(action),
      getState: () => ({featureFlags, meta: {auth: {impersonatorName: null}}}),
    },
    fetchZentData,
  );
  expect(sent.map(({type}) => type)).toEqual(requests);
});
