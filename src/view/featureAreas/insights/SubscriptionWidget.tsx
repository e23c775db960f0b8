import {StyleSheet, View} from 'react-native';
import {InsightsWidgetType} from '#/constants/insights';
import {copy} from '#/copy/copy';
import {enrolledInTovra2Selector} from '#/selectors/card';
import {rateSelector} from '#/selectors/cashback';
import {subscriptionsSelector} from '#/selectors/insights';
import {formatPercentage} from '#/services/format';
import {Spacing} from '#/view/components/layout/Spacing';
import {CustomImage} from '#/view/components/pictures/CustomImage';
import {Card} from '#/view/components/rows/Card';
import {CardRow, HeaderLabelText} from '#/view/components/rows/CardRow';
import {Text} from '#/view/components/text/Text';
import {useAppSelector} from '#/view/hooks/store';
import IMAGE_SOURCES from '#/view/styles/imageSources';
import {InsightsWidget} from './widgets/InsightsWidget';

const {moveSubscriptionsToTovra1, moveSubscriptionsToTovra2, subscriptions: title} = copy.insights;

/** The month's subscriptions, or an invitation to pay them with the card. */
export function SubscriptionWidget({loading}: {loading: boolean}) {
  const {hasSubscriptionsOnTovra, subscriptions, total} = useAppSelector(subscriptionsSelector);
  return hasSubscriptionsOnTovra || loading ? (
    <InsightsWidget
      data={subscriptions}
      loading={loading}
      title={title}
      total={loading ? undefined : total}
      trackingLocation="insights-summaries-summary"
      type={InsightsWidgetType.SUBSCRIPTIONS}
    />
  ) : (
    <MoveSubscriptions />
  );
}

function MoveSubscriptions() {
  const rate = useAppSelector(rateSelector);
  const earnsCashback = useAppSelector(enrolledInTovra2Selector) && Boolean(rate);
  return (
    <Card>
      <CardRow
        label={<HeaderLabelText accessibilityRole="header">{title}</HeaderLabelText>}
        padding={[2, 1.5]}
        withBorder
      />
      <View style={styles.column}>
        <CustomImage alt="" height={48} source={IMAGE_SOURCES.moveSubscriptions} width={174} />
        <Spacing top={3.5} />
        <Text align="center" color="gray" style={styles.text} weight="thick">
          {earnsCashback && rate
            ? moveSubscriptionsToTovra2(formatPercentage(rate))
            : moveSubscriptionsToTovra1}
        </Text>
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  column: {alignItems: 'center', paddingHorizontal: 19, paddingVertical: 34},
  text: {maxWidth: 255},
});
