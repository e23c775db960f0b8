import {action} from '#/catalogue/actions';
import {withMockStore, withModals, withWrapper} from '#/catalogue/decorators';
import type {StoryGroup} from '#/catalogue/stories';
import {relativeStartOfToday as today} from '#/constants/dates';
import {FETCH_STATUS} from '#/constants/fetchStatus';
import {creditScoreFactorsFixture} from '#/mocks/fixtures/creditScore';
import {insights, insightsNoData} from '#/mocks/fixtures/insights';
import {creditScoreInitialState} from '#/reducers/root/creditScore';
import {type InsightsState, insightsInitialState, insightsReducer} from '#/reducers/root/insights';
import type {Transaction} from '#/reducers/root/transactions';
import {partially} from '#/testing/partially';
import {CreditScoreFactorsModalContainer} from '#/view/components/modals/CreditScoreFactors';
import {InsightsDetails} from './details/InsightsDetails';
import {Insights} from './Insights';
import {EditSpendingPlanner} from './planner/EditSpendingPlanner';
import {SpendingPlannerIntro} from './planner/SpendingPlannerIntro';
import {TransactionDispute} from './TransactionDispute';

const close = action('Closed');
const after = (payload: unknown) =>
  partially(insightsReducer)(insightsInitialState, {type: 'GET_INSIGHTS_SUCCEEDED', payload});
const loaded = after(insights.insights1);

const phoneFrame = withWrapper({alignSelf: 'center', maxWidth: '100%', width: 390});
const frame = (state: InsightsState) => [
  phoneFrame,
  withModals,
  withMockStore({
    creditScore: {
      ...creditScoreInitialState,
      creditScoreFactors: creditScoreFactorsFixture,
      delta: -12,
      reportPullDate: today,
      vantageScore: 650,
    },
    insights: state,
    productInteractions: {},
    spendingPlan: {amount: 1000, isEnabled: true},
  }),
];

const details = (status: FETCH_STATUS) => ({...loaded, insightsDetailsStatus: status});
const Details = () => (
  <InsightsDetails
    cancelAction={close}
    data={{
      categoryName: '',
      icon: 'ic_bag',
      imageUrl: null,
      isAutoInsuranceRelated: false,
      merchantName: 'Harbor Market',
      month: today.getMonth() + 1,
      year: today.getFullYear(),
    }}
    openTransactionDetailModal={action('Opened')}
  />
);
const disputeOf =
  (ageInDays: number, isPending = false) =>
  () => (
    <TransactionDispute
      cancelAction={close}
      transaction={
        {
          amount: -12.5,
          id: '7',
          isPending,
          transactionDate: today.sub.days(ageInDays),
        } as never as Transaction
      }
    />
  );

const stories: StoryGroup[] = [
  {title: 'Screens/Insights', decorators: frame(loaded), stories: {'with spending': Insights}},
  {
    title: 'Screens/Insights',
    decorators: [
      phoneFrame,
      withModals,
      withMockStore({
        insights: {...after(insightsNoData.insights1), dateSelected: new Date(2023, 2, 1)},
      }),
    ],
    stories: {'New user on Insights page with no history': Insights},
  },
  {
    title: 'Screens/Insights',
    decorators: frame({...loaded, monthStatus: FETCH_STATUS.FETCHING}),
    stories: {'while a month is on its way': Insights},
  },
  {
    title: 'Insights/Details',
    decorators: frame(details(FETCH_STATUS.FETCHING)),
    stories: {'on their way': Details},
  },
  {title: 'Insights/Details', decorators: frame(details(FETCH_STATUS.FAIL)), stories: {failed: Details}},
  {title: 'Insights/Details', decorators: frame(details(FETCH_STATUS.SUCCESS)), stories: {empty: Details}},
  {
    title: 'Insights/Sheets',
    decorators: frame(loaded),
    stories: {
      'Credit score': () => <CreditScoreFactorsModalContainer cancelAction={close} />,
      'Dispute of a purchase': disputeOf(1),
      'Dispute of an old purchase': disputeOf(60),
      'Dispute of a pending purchase': disputeOf(1, true),
      'Spending planner': () => <EditSpendingPlanner cancelAction={close} />,
      'Spending planner, introduction': () => <SpendingPlannerIntro cancelAction={close} />,
    },
  },
];

export default stories;
