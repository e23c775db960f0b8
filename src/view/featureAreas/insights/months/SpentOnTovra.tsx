import {StyleSheet, View} from 'react-native';
import {setInsightsDate} from '#/actions/creators';
import {FETCH_STATUS} from '#/constants/fetchStatus';
import {copy} from '#/copy/copy';
import {dateSelectedSelector, monthStatusSelector, timeBasedSelector} from '#/selectors/insights';
import {formatDollarsDisplay} from '#/services/format';
import {PressableIcon} from '#/view/components/buttons/PressableIcon';
import {Spacing} from '#/view/components/layout/Spacing';
import {BarChart} from '#/view/components/pictures/BarChart';
import {Card} from '#/view/components/rows/Card';
import {CardRow, HeaderLabelText} from '#/view/components/rows/CardRow';
import {LoadingBar} from '#/view/components/rows/LoadingBar';
import {Text} from '#/view/components/text/Text';
import {useAppDispatch, useAppSelector} from '#/view/hooks/store';
import {getChartData} from './getChartData';

/** What the member has spent in the selected month and in those around it. A press on a bar selects its month. */
export function SpentOnTovra({loading}: {loading?: boolean}) {
  const dispatch = useAppDispatch();
  const dateSelected = useAppSelector(dateSelectedSelector);
  const {average, summaries} = useAppSelector(timeBasedSelector);
  // The back-end knows no total for months before the card.
  const isAnswered = useAppSelector(monthStatusSelector) === FETCH_STATUS.SUCCESS;
  const bars = getChartData(summaries, dateSelected);
  const selected = bars.find(({highlight}) => highlight);
  if (!loading && average === 0 && bars.every(({value}) => value === 0)) return <NoTransactions />;

  const isWaiting = loading ?? !(selected || isAnswered);
  return (
    <Card testID="spentOnTovraCard">
      <CardRow
        label={<HeaderLabelText accessibilityRole="header">{copy.insights.spentOnTovra}</HeaderLabelText>}
        loading={isWaiting}
        padding={[2, 1.5]}
        value={<Text size="large">{formatDollarsDisplay(selected?.value)}</Text>}
        withBorder={isWaiting || Boolean(selected)}
      />
      {selected ? (
        <View style={styles.chart}>
          <BarChart
            accessibilityLabel={copy.insights.spendByMonth}
            data={bars}
            dateSelected={dateSelected}
            setDate={choice => dispatch(setInsightsDate(choice))}
          />
        </View>
      ) : (
        isWaiting && (
          <View style={[styles.chart, styles.loading]}>
            <LoadingBar borderRadius={8} fullWidth height={80} />
          </View>
        )
      )}
    </Card>
  );
}

/** Invites the member to use the card. */
const NoTransactions = () => (
  <Card testID="spentOnTovraCard">
    <View style={styles.empty}>
      <PressableIcon color="gray" iconName="ic_investments" />
      <Spacing top={2} />
      <Text align="center" color="gray">
        {copy.insights.noSpend}
      </Text>
    </View>
  </Card>
);

const styles = StyleSheet.create({
  chart: {paddingBottom: 24, paddingHorizontal: 12, paddingTop: 12},
  empty: {alignItems: 'center', paddingHorizontal: 19, paddingVertical: 34},
  loading: {paddingTop: 24},
});
