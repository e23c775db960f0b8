import {Platform, Text} from 'react-native';
import {Provider} from 'react-redux';
import {createStore} from 'redux';
import {copy} from '#/copy/copy';
import {rootReducer} from '#/reducers/root';
import {askForStoreReview} from '#/services/storeReview';
import {act, press, render, screen} from '#/testing';
import {readSheet} from '#/testing/readSheet';
import {stateAfter} from '#/testing/stateAfter';
import {PortalProvider} from '#/view/components/sheetParts/Portal';
import {usePromotionalModals} from './usePromotionalModals';

jest.mock('#/services/storeReview');

function Offer() {
  const {modals, show} = usePromotionalModals();
  return (
    <>
      <Text onPress={show}>Redeemed</Text>
      {modals}
    </>
  );
}

async function redeem(answers = {}) {
  const store = createStore(rootReducer, stateAfter(answers));
  await render(
    <Provider store={store}>
      <PortalProvider>
        <Offer />
      </PortalProvider>
    </Provider>,
  );
  await pressText('Redeemed');
  return () => store.getState().productInteractions.app_store_review_modal?.lastInteractionType;
}

const pressText = (text: string) => act(async () => press(screen.getByText(text)));

const reviewed = {
  GET_PRODUCT_INTERACTIONS_SUCCEEDED: {
    productInteractions: [{lastInteractionType: 'completed', name: 'app_store_review_modal', uuid: '1'}],
  },
};

if (Platform.OS === 'web') {
  test('asks for no review, since browsers have no store', async () => {
    await redeem();
    expect(screen.getByText(copy.referFriend.modalCta)).toBeTruthy();
  });
} else {
  test('leads those who enjoy the application to the store, once', async () => {
    const lastAnswer = await redeem();
    await readSheet();
    await pressText(copy.appReview.enjoy);
    expect(askForStoreReview).toHaveBeenCalledTimes(1);
    expect(lastAnswer()).toBe('completed');
    await pressText('Redeemed');
    expect(screen.getByText(copy.referFriend.modalCta)).toBeTruthy();
  });

  test('asks the others why, and again another time when they would not say', async () => {
    const lastAnswer = await redeem();
    await pressText(copy.appReview.explain);
    await pressText(copy.cta.cancel);
    expect(lastAnswer()).toBe('dismissed');
    await pressText('Redeemed');
    expect(screen.getByText(copy.areYouEnjoyingTovra)).toBeTruthy();
  });
}

test('asks nothing of a member whose terms change', async () => {
  await redeem({...reviewed, GET_MEMBER_REPRICING_DECISION_SUCCEEDED: {testCell: 2}});
  expect(screen.queryByText(copy.referFriend.modalCta)).toBeNull();
  expect(screen.queryByText(copy.areYouEnjoyingTovra)).toBeNull();
});
