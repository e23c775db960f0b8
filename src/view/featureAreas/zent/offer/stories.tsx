import {useState} from 'react';
import {delay, put, takeEvery} from 'typed-redux-saga';
import {actionTypes} from '#/actions/actionTypes';
import type {updateZentLineIncreaseOfferStatus} from '#/actions/requests';
import {action} from '#/catalogue/actions';
import {withMockStore, withModals, withWrapper} from '#/catalogue/decorators';
import {initialState} from '#/catalogue/initialState';
import {type StoryGroup, storiesOf} from '#/catalogue/stories';
import {LineIncreaseOfferStatus} from '#/constants/paymentStreak';
import {LineIncreaseOfferFactory} from '#/mocks/factories/zent';
import {pendingLineIncreaseOffer} from '#/mocks/fixtures/zent';
import type {LineIncreaseOffer} from '#/reducers/root/zent';
import {createStoreFn} from '#/reducers/store';
import {zentLineIncreaseOfferSelector} from '#/selectors/zent';
import {Provider} from '#/view/hooks/reactRedux';
import {useAppSelector} from '#/view/hooks/store';
import {CreditLimitIncreaseDeclineModal} from './CreditLimitIncreaseDeclineModal';
import {CreditLimitIncreaseDismissedCard} from './CreditLimitIncreaseDismissedCard';
import {CreditLimitIncreaseEarnedCard} from './CreditLimitIncreaseEarnedCard';
import {CreditLimitIncreaseFailedCard} from './CreditLimitIncreaseFailedCard';
import {CreditLimitIncreaseRedeemedCard} from './CreditLimitIncreaseRedeemedCard';
import {LimitIncreaseOfferDetail} from './LimitIncreaseOfferDetail';
import {LineIncreaseOfferCard} from './LineIncreaseOfferCard';

const trackingLocation = 'catalogue';
const offer = LineIncreaseOfferFactory.build({offerAmount: 1000, originalCreditLimit: 500});
const inFrame = (width: number) => [withMockStore(), withModals, withWrapper({width})];

type Decision = ReturnType<typeof updateZentLineIncreaseOfferStatus>;

/** A store that answers the member's decision after two to four seconds. */
const createAnsweringStore = (isFailing: boolean) =>
  createStoreFn(
    {...initialState, zent: {...initialState.zent, lineIncreaseOffer: pendingLineIncreaseOffer}},
    function* () {
      yield* takeEvery(actionTypes.UPDATE_ZENT_LINE_INCREASE_OFFER_STATUS, function* ({payload}: Decision) {
        yield* delay(2000 + Math.random() * 2000);
        if (isFailing) {
          yield* put({type: payload.failureActionType, message: 'boo'});
          payload.onFailure?.();
        } else {
          const {status} = payload.values as Pick<LineIncreaseOffer, 'status'>;
          yield* put({type: payload.successActionType, payload: {...pendingLineIncreaseOffer, status}});
          payload.onSuccess?.();
        }
      });
    },
  );

function AnsweredOffer({isFailing = false}) {
  const [store] = useState(() => createAnsweringStore(isFailing));
  return (
    <Provider store={store}>
      <StoredOffer />
    </Provider>
  );
}

function StoredOffer() {
  const stored = useAppSelector(zentLineIncreaseOfferSelector);
  return stored && <LineIncreaseOfferCard lineIncreaseOffer={stored} trackingLocation={trackingLocation} />;
}

const stories: StoryGroup[] = [
  {
    title: 'Atoms/Zent/CreditLimitIncreaseDismissedCard',
    decorators: inFrame(351),
    stories: {dismissed: () => <CreditLimitIncreaseDismissedCard />},
  },
  {
    title: 'Atoms/Zent/CreditLimitIncreaseEarnedCard/LimitIncreaseOfferDetail',
    decorators: inFrame(336),
    stories: {
      'Limit Increase Offer Detail': () => <LimitIncreaseOfferDetail newLimit="$1500" oldLimit="$500" />,
    },
  },
  {
    title: 'Atoms/Zent/CreditLimitIncreaseEarnedCard',
    decorators: inFrame(351),
    stories: {
      'Limit Increase Offer Detail': () => (
        <CreditLimitIncreaseEarnedCard
          lineIncreaseOffer={offer}
          onAnswer={action('answer')}
          trackingLocation={trackingLocation}
        />
      ),
    },
  },
  {
    title: 'Atoms/Zent/CreditLimitIncreaseFailedCard',
    decorators: inFrame(400),
    stories: storiesOf(
      {Expired: LineIncreaseOfferStatus.EXPIRED, Declined: LineIncreaseOfferStatus.DECLINED},
      reason => (
        <CreditLimitIncreaseFailedCard
          onPressSubmit={action('submit')}
          reason={reason}
          trackingLocation={trackingLocation}
        />
      ),
    ),
  },
  {
    title: 'Atoms/Zent/CreditLimitIncreaseRedeemedCard',
    decorators: inFrame(351),
    stories: {
      'Redeemed Card': () => (
        <CreditLimitIncreaseRedeemedCard
          lineIncreaseOffer={offer}
          onDismiss={action('dismiss')}
          trackingLocation={trackingLocation}
        />
      ),
    },
  },
  {
    title: 'Atoms/Zent/LineIncreaseOfferCard',
    decorators: inFrame(566),
    stories: {Success: () => <AnsweredOffer />, Error: () => <AnsweredOffer isFailing />},
  },
  {
    title: 'Modals/CreditLimitIncreaseDeclineModal',
    decorators: [
      withMockStore(),
      withWrapper({
        backgroundColor: 'black',
        height: 700,
        justifyContent: 'flex-end',
        padding: 16,
        width: 400,
      }),
    ],
    stories: {
      'confirm that user wants to decline credit limit increase': () => (
        <CreditLimitIncreaseDeclineModal
          declineOfferAction={action('declineOfferAction')}
          nevermindAction={action('cancelAction')}
          trackingLocation={trackingLocation}
        />
      ),
    },
  },
];

export default stories;
