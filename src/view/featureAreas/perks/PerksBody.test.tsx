import {Provider} from 'react-redux';
import {legacy_createStore} from 'redux';
import {copy} from '#/copy/copy';
import {existing} from '#/mocks/fixtures/cashback';
import {rootReducer} from '#/reducers/root';
import {render, screen} from '#/testing';
import {stateAfter} from '#/testing/stateAfter';
import {PerksBody} from './PerksBody';

const NOTHING_OWED = copy.perks.cashback.existing.cantRedeemForNotHavingBalance;

test.each([
  ['who owes nothing', {GET_CARD_SUCCEEDED: {ledgerBalance: 0}}, true],
  ['whose card could not be read', {GET_CARD_FAILED: {}}, false],
])('a member %s reads why nothing can be redeemed only where it is known', async (_, card, isTold) => {
  const store = legacy_createStore(
    rootReducer,
    stateAfter({GET_CASHBACK_SUCCEEDED: existing, ...card}) as never,
  );
  await render(
    <Provider store={store}>
      <PerksBody loading={false} />
    </Provider>,
  );
  expect(screen.getByText('$27.32')).toBeTruthy();
  expect(screen.queryByText(NOTHING_OWED) !== null).toBe(isTold);
});
