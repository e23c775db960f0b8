import {Provider} from 'react-redux';
import {createStoreFn} from '#/reducers/store';
import {render, screen} from '#/testing';
import {stateAfter} from '#/testing/stateAfter';
import {PortalProvider} from '#/view/components/sheetParts/Portal';
import {ScheduledPayments} from './ScheduledPayments';

const emptyList = {
  GET_AUTOPAY_SETTINGS_SUCCEEDED: {enabled: false},
  GET_FEATURE_FLAGS_SUCCEEDED: {featureFlags: {}},
  GET_SCHEDULED_PAYMENTS_SUCCEEDED: {scheduledPayments: []},
};

test.each([
  ['was read', {}, true],
  ['AutoPay may fill', {GET_AUTOPAY_SETTINGS_SUCCEEDED: {enabled: true}}, false],
  ['is read again', {GET_SCHEDULED_PAYMENTS_REQUESTED: {}}, false],
  ['could not be read', {GET_SCHEDULED_PAYMENTS_FAILED: {}}, false],
  ['is old', {NOTE_OLD_RECORDS: {isUnknown: false, names: ['getScheduledPayments']}}, false],
])('an empty list that %s', async (_, later, isNoneScheduled) => {
  await render(
    <Provider store={createStoreFn(stateAfter({...emptyList, ...later}))}>
      <PortalProvider>
        <ScheduledPayments />
      </PortalProvider>
    </Provider>,
  );
  expect(screen.queryByText('No payments scheduled') !== null).toBe(isNoneScheduled);
});
