import type {ActionType} from '#/actions/actionTypes';
import type {AppAction} from '#/actions/types';
import {action} from '#/catalogue/actions';
import {withMockStore, withModals, withWrapper} from '#/catalogue/decorators';
import {personaState} from '#/catalogue/personaState';
import type {StoryGroup} from '#/catalogue/stories';
import {CARD_PROGRAM} from '#/constants/card';
import {earnings, existing} from '#/mocks/fixtures/cashback';
import {defaultDoshFixture} from '#/mocks/fixtures/dosh';
import {cardLinkedOffersInitialState} from '#/reducers/root/cardLinkedOffers';
import {type CashbackState, cashbackReducer} from '#/reducers/root/cashback';
import {AvailableCashBack} from './cashback/AvailableCashBack';
import {CashbackRewardsCard} from './cashback/CashbackRewardsCard';
import {CashbackSummaryCard} from './cashback/CashbackSummaryCard';
import {CashbackTierUnlocked} from './notices/CashbackTierUnlocked';
import {PerksEarned} from './notices/PerksEarned';
import {PerksIntro} from './notices/PerksIntro';
import {DoshErrorCard} from './offers/DoshErrorCard';
import {DoshLoadingCard} from './offers/DoshLoadingCard';
import {DoshMerchantOffers} from './offers/DoshMerchantOffers';
import {CashbackRedemptionRedeeming} from './redemption/CashbackRedemptionRedeeming';
import {CashbackRedemptionSucceeded} from './redemption/CashbackRedemptionSucceeded';

const close = action('Closed');
const phoneFrame = {alignSelf: 'center', maxWidth: '100%', width: 390} as const;
const answered = (state: CashbackState | undefined, type: ActionType, payload: object) =>
  cashbackReducer(state, {type, payload} as AppAction);
const summaryKnown = answered(undefined, 'GET_CASHBACK_SUCCEEDED', existing);
const state = {
  ...personaState(CARD_PROGRAM.TOVRA_2, '201'),
  cardLinkedOffers: cardLinkedOffersInitialState,
  cashback: answered(summaryKnown, 'GET_CASHBACK_EARNINGS_SUCCEEDED', earnings),
};
const decorators = [withWrapper(phoneFrame), withModals, withMockStore(state)];

const summary = {
  balance: 27.32,
  canRedeemCashback: true,
  currentLedgerBalance: 500,
  lifetimeCashback: 145.33,
  loading: false,
  pendingCashback: 12.12,
};
const blocked = {...summary, canRedeemCashback: false};

const offers = {
  loading: false,
  marketingOffers: defaultDoshFixture.marketingOffers,
  onPressAllOffers: action('All offers'),
  onPressSpecificOffer: action('Offer'),
};

const stories: StoryGroup[] = [
  {
    title: 'Perks/Cash back',
    decorators,
    stories: {
      'to redeem': () => <CashbackSummaryCard {...summary} />,
      'below zero': () => <CashbackSummaryCard {...blocked} balance={-10} />,
      'nothing owed': () => <CashbackSummaryCard {...blocked} currentLedgerBalance={0} />,
      loading: () => <CashbackSummaryCard {...summary} loading />,
      rates: () => <CashbackRewardsCard loading={false} />,
      'rates, loading': () => <CashbackRewardsCard loading />,
    },
  },
  {
    title: 'Perks/Merchant offers',
    decorators,
    stories: {
      some: () => <DoshMerchantOffers {...offers} />,
      none: () => <DoshMerchantOffers {...offers} marketingOffers={[]} />,
      loading: () => <DoshMerchantOffers {...offers} loading />,
      'before the partner knows the member': () => <DoshLoadingCard />,
      failed: () => <DoshErrorCard />,
    },
  },
  {
    title: 'Perks/Sheets',
    decorators,
    stories: {
      explanation: () => <AvailableCashBack cancelAction={close} />,
      redeeming: () => <CashbackRedemptionRedeeming />,
      redeemed: () => <CashbackRedemptionSucceeded amount={12.5} cancelAction={close} />,
      introduction: () => <PerksIntro cancelAction={close} />,
      'a new rate': () => <CashbackTierUnlocked cancelAction={close} />,
      'earned this month': () => <PerksEarned cancelAction={close} />,
    },
  },
];

export default stories;
