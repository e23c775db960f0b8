import {View} from 'react-native';
import {setInsightsDate} from '#/actions/creators';
import {AppFeedbackSource} from '#/constants/appFeedbackSource';
import {InsightsWidgetType} from '#/constants/insights';
import {copy} from '#/copy/copy';
import {
  categorySelector,
  dateSelectedSelector,
  merchantSelector,
  monthStatusSelector,
  timeBasedSelector,
} from '#/selectors/insights';
import {LoadingOrErrorView} from '#/view/components/loading/LoadingOrErrorView';
import {FeedbackWidget} from '#/view/components/widgets/FeedbackWidget';
import {useAppDispatch, useAppSelector} from '#/view/hooks/store';
import {CreditScore} from './creditScore/CreditScore';
import {DateSelector} from './months/DateSelector';
import {SpentOnTovra} from './months/SpentOnTovra';
import {SubscriptionWidget} from './SubscriptionWidget';
import {InsightsWidget} from './widgets/InsightsWidget';

/** The Insights tab: the credit score, and where the money of a month went. A month that failed leaves the others. */
export function Insights() {
  const dispatch = useAppDispatch();
  return (
    <View style={{width: '100%'}}>
      <CreditScore />
      <DateSelector
        dateSelected={useAppSelector(dateSelectedSelector)}
        onDateChange={choice => dispatch(setInsightsDate(choice))}
      />
      <LoadingOrErrorView loadingState={useAppSelector(monthStatusSelector)} useLoadOnce>
        {isLoading => <Spending isLoading={isLoading} />}
      </LoadingOrErrorView>
    </View>
  );
}

function Spending({isLoading}: {isLoading: boolean}) {
  // Before the first answer nobody knows whether the card has been used.
  const isFirstLoad = useAppSelector(timeBasedSelector).summaries.length === 0 && isLoading;
  return (
    <>
      <SpentOnTovra loading={isFirstLoad || undefined} />
      <InsightsWidget
        data={useAppSelector(merchantSelector)}
        loading={isLoading}
        title={copy.insights.spendByMerchant}
        trackingLocation="insights-merchants-summary"
        type={InsightsWidgetType.MERCHANT}
      />
      <InsightsWidget
        data={useAppSelector(categorySelector)}
        loading={isLoading}
        title={copy.insights.spendByCategory}
        trackingLocation="insights-categories-summary"
        type={InsightsWidgetType.CATEGORY}
      />
      <SubscriptionWidget loading={isLoading} />
      <FeedbackWidget
        source={AppFeedbackSource.INSIGHTS}
        subtitle={copy.insights.feedback}
        title={copy.insights.feedbackModalTitle}
        trackingLocation="feedback-widget-insights"
      />
    </>
  );
}
