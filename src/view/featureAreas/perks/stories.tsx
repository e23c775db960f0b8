import type {ActionType} from '#/actions/actionTypes';
import {action} from '#/catalogue/actions';
import {withMockStore, withModals, withWrapper} from '#/catalogue/decorators';
import {personaState} from '#/catalogue/personaState';
import {type StoryGroup, storiesOf} from '#/catalogue/stories';
import {CARD_PROGRAM} from '#/constants/card';
import {CASHBACK_TIER_RATES} from '#/constants/cashback';
import {ModalName} from '#/constants/modalNames';
import {earnings, existing} from '#/mocks/fixtures/cashback';
import {cardLinkedOffersInitialState} from '#/reducers/root/cardLinkedOffers';
import {type CashbackState, cashbackInitialState, cashbackReducer} from '#/reducers/root/cashback';
import {partially} from '#/testing/partially';
import {Card} from '#/view/components/rows/Card';
import {Modal} from '#/view/components/sheetParts/Modal';
import IMAGE_SOURCES from '#/view/styles/imageSources';
import {AvailableCashBack} from './cashback/AvailableCashBack';
import {CashbackRewardsCard} from './cashback/CashbackRewardsCard';
import {CashbackSummaryCard} from './cashback/CashbackSummaryCard';
import {LifetimeAndPendingCashback} from './cashback/LifetimeAndPendingCashback';
import {CashbackTierUnlocked} from './notices/CashbackTierUnlocked';
import {PerksEarned} from './notices/PerksEarned';
import {PerksIntro} from './notices/PerksIntro';
import {DoshErrorCard} from './offers/DoshErrorCard';
import {DoshLoadingCard} from './offers/DoshLoadingCard';
import {DoshMerchantOffers} from './offers/DoshMerchantOffers';
import {Perks} from './Perks';
import {CashbackRedemptionRedeeming} from './redemption/CashbackRedemptionRedeeming';
import {CashbackRedemptionSucceeded} from './redemption/CashbackRedemptionSucceeded';

const close = action('Closed');
const phoneFrame = {alignSelf: 'center', maxWidth: '100%', width: 390} as const;
const answered = (state: CashbackState | undefined, type: ActionType, payload: object) =>
  partially(cashbackReducer)(state, {type, payload});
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
  marketingOffers: [
    {image: IMAGE_SOURCES.doshOakley, title: 'Oakley'},
    {image: IMAGE_SOURCES.doshAppleMusic, title: 'Apple Music'},
    {image: IMAGE_SOURCES.doshSafeway, title: 'Safeway'},
  ].map(offer => ({
    ...offer,
    availability: 'Online Only',
    brandId: '62d22120-7e52-49b9-8867-a597c1a1a8f9',
    id: offer.title,
    percentage: '2%',
  })),
  onPressAllOffers: action('onPress'),
  onPressSpecificOffer: action('onPress'),
};

const [baseRate] = CASHBACK_TIER_RATES;
const rewards: Record<string, [rate: number, loading: boolean]> = {
  Loading: [baseRate, true],
  'Base rate': [baseRate, false],
  'Max rate': [Math.max(...CASHBACK_TIER_RATES), false],
};

const amounts: Record<string, [lifetime: number, pending: number, isBlocked?: boolean]> = {
  'Lifetime and pending cashback, can redeem': [34.56, 1.45],
  'Lifetime cashback only, can redeem': [34.56, 0],
  'Pending cashback only, can redeem': [0, 1.45],
  'Lifetime and pending cashback, cannot redeem': [34.56, 1.45, true],
  'Lifetime cashback only, cannot redeem': [34.56, 0, true],
  'Pending cashback, cannot redeem': [0, 1.45, true],
};

const stories: StoryGroup[] = [
  {title: 'Screens/Perks', decorators, stories: {'Tovra 2 - completed cashback challenge': () => <Perks />}},
  {
    title: 'Perks/Cash back',
    decorators,
    stories: {
      'to redeem': () => <CashbackSummaryCard {...summary} />,
      'below zero': () => <CashbackSummaryCard {...blocked} balance={-10} />,
      'nothing owed': () => <CashbackSummaryCard {...blocked} currentLedgerBalance={0} />,
      loading: () => <CashbackSummaryCard {...summary} loading />,
    },
  },
  ...Object.entries(rewards).map(([name, [rate, loading]]) => ({
    title: 'Perks/CashbackRewardsCard',
    decorators: [withWrapper({width: 400}), withMockStore({cashback: {...cashbackInitialState, rate}})],
    stories: storiesOf({[name]: loading}, isLoading => <CashbackRewardsCard loading={isLoading} />),
  })),
  {
    title: 'Perks/LifetimeAndPendingCashback',
    decorators: [withWrapper({width: 351}), withMockStore(state)],
    stories: storiesOf(amounts, ([lifetimeCashback, pendingCashback, isBlocked]) => (
      <Card>
        <LifetimeAndPendingCashback
          cannotRedeemNegativeBalance={isBlocked}
          lifetimeCashback={lifetimeCashback}
          openAvailableCashbackHelpModal={() => {}}
          pendingCashback={pendingCashback}
        />
      </Card>
    )),
  },
  {
    title: 'Atoms/DoshMerchantOffers',
    decorators,
    stories: {
      'Native Merchant Offers UI on Perks page': () => <DoshMerchantOffers {...offers} />,
      'Native Merchant Offers UI loading': () => <DoshMerchantOffers {...offers} loading />,
      'without offers': () => <DoshMerchantOffers {...offers} marketingOffers={[]} />,
      failed: () => <DoshErrorCard />,
    },
  },
  {
    title: 'Atoms/DoshLoadingCard',
    decorators,
    stories: {'Dosh Loading UI on Perks page': () => <DoshLoadingCard />},
  },
  {
    title: 'Modals/AvailableCashBack',
    decorators,
    stories: {
      standard: () => (
        <Modal closeModal={close} modalName={ModalName.availableCashBackHelp} visible>
          <AvailableCashBack cancelAction={close} />
        </Modal>
      ),
    },
  },
  {
    title: 'Perks/Sheets',
    decorators,
    stories: {
      redeeming: () => <CashbackRedemptionRedeeming onClose={() => {}} />,
      redeemed: () => <CashbackRedemptionSucceeded amount={12.5} cancelAction={close} />,
      introduction: () => <PerksIntro cancelAction={close} />,
      'a new rate': () => <CashbackTierUnlocked cancelAction={close} />,
      'earned this month': () => <PerksEarned cancelAction={close} />,
    },
  },
];

export default stories;
